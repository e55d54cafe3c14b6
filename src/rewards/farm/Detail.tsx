import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { FarmTypeEnum, GrassFlowTradeEnum } from '@/widgets/enums/farm';
import { usePagedList } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { farmColors } from './pictures';

const waterTrades: typeof GrassFlowTradeEnum = { ...GrassFlowTradeEnum, 0: '浇水' };

/** The ledger of the ranch's grass or of the orchard's water. */
export function Detail({ route }: ScreenProps<'Detail'>) {
  const water = Number(route.params.type) === FarmTypeEnum.TREE;
  return <Ledger key={String(water)} water={water} />;
}

function Ledger({ water }: { water: boolean }) {
  const { list } = usePagedList(water ? api.getWaterFlowPage : api.getGrassFlowPage);
  const trades = water ? waterTrades : GrassFlowTradeEnum;
  return (
    <PagedList
      {...list}
      paddingBottom={0}
      renderItem={({ item }) => (
        <View style={FarmLedgerStyles.row}>
          <View>
            <Text style={FarmLedgerStyles.label}>{trades[item.tradeType]}</Text>
            <Text style={FarmLedgerStyles.note}>{item.createdAt}</Text>
          </View>
          <View style={FarmLedgerStyles.figures}>
            <Text style={[FarmLedgerStyles.amount, item.type === 0 && FarmLedgerStyles.gain]}>
              {item.type === 0 ? '+' : '-'} {item.amount}
            </Text>
            <Text style={FarmLedgerStyles.note}>剩余:{item.weight}</Text>
          </View>
        </View>
      )}
    />
  );
}

const FarmLedgerStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  label: { fontSize: 16, lineHeight: 22 },
  note: { marginTop: 4, lineHeight: 16, color: palette.textLight },
  figures: { alignItems: 'flex-end' },
  amount: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  gain: { color: farmColors.leaf },
});
