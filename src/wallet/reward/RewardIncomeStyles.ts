import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from '@/widgets/styles/flatSheet';

export const RewardIncomeStyles = flatSheet({
  infoBox: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { fontSize: 14, color: colors.textSecondary },
  right: { fontSize: 18, fontWeight: '600', fontVariant: ['tabular-nums'] },
  tabBox: { marginTop: 8 },

  body: { paddingVertical: 0 },
  infoTitleBox: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 44,
    marginBottom: -12,
  },
  infoTitle: { maxWidth: 200, fontSize: 14, fontWeight: '600' },
  bodyInfo: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 12 },
  name: { flexShrink: 1, maxWidth: '50%', fontSize: 14, lineHeight: 22 },
  status: { color: palette.textLight },
  waiting: { color: palette.walletPrimary },
  infoValue: { marginLeft: 'auto', fontSize: 16, fontWeight: '600', fontVariant: ['tabular-nums'] },
  labelBox: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 8, paddingBottom: 12 },
  date: { lineHeight: 18, color: palette.textLight },
  currentQueue: { lineHeight: 18, color: palette.walletPrimary },
});
