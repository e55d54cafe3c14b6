import { StyleSheet, View } from 'react-native';
import type { MerchantSpuRow } from '@/shell/api/app/merchant';
import type { Id } from '@/shell/api/endpoint';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { PillButton } from '@/widgets/buttons/PillButton';
import { ApplyShopType, HiddenEnum, SpuTypeEnum } from '@/widgets/enums';
import { dotsThreeIcon } from '@/widgets/icons/dots-three';
import { GoodsActions } from '@/widgets/merchant/ManagedGoodsCard';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const { navigate } = NavigationService;

/** The platform sets the prices of its malls; a shop can only ask for another supply price. */
const mallTypes: number[] = [SpuTypeEnum.NORMAL, SpuTypeEnum.EXCHANGE, SpuTypeEnum.COMMISSION];
const openPrices = ({ id, type }: MerchantSpuRow) =>
  navigate(mallTypes.includes(type) ? 'ChangePrice' : 'ModifyPrice', { id });
const openStock = ({ id }: MerchantSpuRow) => navigate('ModifyInventory', { id });

const shelfLabels: Record<number, string> = { [HiddenEnum.SHELVES]: '下架', [HiddenEnum.MERCHANTS]: '上架' };
const shelfLabel = ({ hidden = -1 }: MerchantSpuRow) => shelfLabels[hidden];

type Act = (row: MerchantSpuRow) => void;

interface CardProps {
  row: MerchantSpuRow;
  /** The list's. */
  type?: Id;
  turnShelf: Act;
  onMore: () => void;
}

export function CardActions({ row, type, turnShelf, onMore }: CardProps) {
  const shelf = shelfLabel(row);
  return (
    <GoodsActions>
      <PillButton size="small" text="改库存" onPress={() => openStock(row)} />
      <PillButton size="small" text="供货价" onPress={() => openPrices(row)} />
      {!!shelf && <PillButton size="small" text={shelf} onPress={() => turnShelf(row)} />}
      <PillButton size="small" text="编辑" onPress={() => navigate('GoodsEdit', { id: row.id, type })} />
      <IconButton icon={dotsThreeIcon} color={palette.text} aria-label="更多操作" onPress={onMore} />
    </GoodsActions>
  );
}

const ways: [text: string, open: Act][] = [
  ['查看', ({ id }) => navigate('ProductDetail', { spuId: id })],
  ['视频上传', ({ id }) => navigate('ProductVideoUpload', { id })],
  ['海报上传', ({ id }) => navigate('PosterUpload', { id })],
  ['商品详情', ({ id }) => navigate('GoodsDetail', { id })],
  ['统计数据', ({ id }) => navigate('PromotionData', { id })],
  ['查看订单列表', () => navigate('BusinessOrderList', { shopType: ApplyShopType.PRODUCER })],
];

interface SheetProps {
  /** Absent while it is closed. */
  row?: MerchantSpuRow;
  close: () => void;
  turnShelf: Act;
  remove: Act;
}

export const ActionSheet = ({ row, ...props }: SheetProps) => (
  <BottomSheet visible={!!row} close={props.close} swipeAnywhere>
    {row && <SheetActions row={row} {...props} />}
  </BottomSheet>
);

function SheetActions({ row, close, turnShelf, remove }: Required<SheetProps>) {
  const shelf = shelfLabel(row);
  const leaving = ([text, act]: [string, Act]) => (
    <PillButton
      key={text}
      text={text}
      style={styles.button}
      onPress={() => {
        close();
        act(row);
      }}
    />
  );
  return (
    <>
      <Text style={[CommonStyles.modalTitle, styles.name]} numberOfLines={1}>
        {row.name}
      </Text>
      <View style={styles.buttons}>
        {leaving(['改库存', openStock])}
        {leaving(['供货价', openPrices])}
        {!!shelf && <PillButton text={shelf} style={styles.button} onPress={() => turnShelf(row)} />}
        {ways.map(leaving)}
        {leaving(['删除', remove])}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  name: { paddingHorizontal: 24 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, paddingHorizontal: 8, paddingBottom: 24 },
  button: { width: '33.33%', paddingHorizontal: 4 },
});
