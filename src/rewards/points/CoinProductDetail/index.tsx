import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { CoinProduct, CoinProductReply } from '@/shell/api/app/coin';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { splitList } from '@/widgets/data';
import { useLoad } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { BagIconSvg } from '@/widgets/icons/BagIconSvg';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { Carousel } from '@/widgets/media/Carousel';
import { FittedImage } from '@/widgets/media/FittedImage';
import { Choices } from './Choices';
import { isExchange } from './rules';
import { Summary } from './Summary';
import { useCoinOrder } from './useCoinOrder';

/** One product of the points mall, to be exchanged or drawn for. */
export function CoinProductDetail({ route }: ScreenProps<'CoinProductDetail'>) {
  const { id } = route.params;
  const { value, ...state } = useLoad(() => api.getCoinProductDetail({ id }), [id]);
  const product = value?.coinProduct;
  return (
    <View style={styles.page}>
      {product ? (
        <Product key={product.id} product={product} detail={value} reload={state.reload} />
      ) : (
        <Pending {...state} />
      )}
      <RoundBackButton />
    </View>
  );
}

interface Props {
  product: CoinProduct;
  detail: CoinProductReply;
  reload: () => unknown;
}

function Product({ product, detail, reload }: Props) {
  const { width } = useWindowDimensions();
  const { open, previewer } = usePreviewer();
  const { fault, order, ...choices } = useCoinOrder(product, detail, reload);
  const pictures = (list: string | null | undefined, square: boolean) =>
    splitList(list).map((uri, index, all) => (
      <PlainTouchable key={index} aria-label={`查看图片${index + 1}`} onPress={() => open(all, index)}>
        {square ? <Image source={{ uri }} style={{ width, height: width }} /> : <FittedImage uri={uri} width={width} />}
      </PlainTouchable>
    ));

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <Carousel autoplay loop height={width} pages={pictures(detail.spu?.imageList, true)} />
        <Summary product={product} spu={detail.spu} />
        <Choices {...choices} />
        {pictures(detail.spu?.content, false)}
        <Text style={styles.end}>已经到底啦</Text>
      </ScrollView>
      <FooterBar line padding={10}>
        <PlainTouchable style={styles.home} onPress={() => NavigationService.navigate('Home')}>
          <BagIconSvg />
          <Text style={styles.homeText}>首页</Text>
        </PlainTouchable>
        <GradientButton
          text={fault ?? (isExchange(product) ? '立即兑换' : '立即抽奖')}
          disabled={!!fault}
          gradientStart="#FF6B66"
          gradientEnd={palette.primaryText}
          disabledGradientStart={palette.disabledGradientStart}
          disabledGradientEnd={palette.disabledGradientEnd}
          style={styles.order}
          onPress={order}
        />
      </FooterBar>
      {previewer}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  end: { marginVertical: 20, textAlign: 'center', color: palette.textLight },
  home: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', gap: 2 },
  homeText: { fontSize: 10, color: colors.textSecondary },
  order: { flex: 1 },
});
