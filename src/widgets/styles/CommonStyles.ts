import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** The styles that screens of every area share. Many are unused: see docs/decisions/fixed-vocabulary.md. */
export const CommonStyles = flatSheet({
  // Pages and colours
  pageDefault: { flex: 1, width: '100%', height: '100%', backgroundColor: palette.bgColor },
  page: { flex: 1, backgroundColor: palette.bgColor },
  /** The white background of cards and of pages without cards. */
  bg: { backgroundColor: colors.surface },
  primaryColor: { color: palette.primary },
  infoColor: { color: palette.info },
  textColor: { color: palette.text },
  inactive: { color: palette.textLight },
  active: { color: palette.primary },
  homeColor2: { color: colors.textSecondary },
  backgroundColor: { backgroundColor: palette.bgColor },

  // Layout
  center: { alignItems: 'center', justifyContent: 'center' },
  between: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  configPage: { flex: 1, padding: 12, backgroundColor: palette.bgColor },

  // Tab bar and menu grids
  tagImage: { width: 26, height: 26 },
  menuNav: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 8 },
  menuItem: { width: '25%', paddingVertical: 8, alignItems: 'center' },
  menuImage: { width: 54, height: 54 },
  menuLabel: { marginTop: 8, fontSize: 12, lineHeight: 16 },

  // Cards and product rows
  card: { marginHorizontal: 12, marginTop: 12, padding: 16, borderRadius: 10, backgroundColor: colors.surface },
  productItem: {
    flexDirection: 'row',
    marginBottom: 12,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.surface,
  },
  productImage: { width: 96, height: 96, marginRight: 12, borderRadius: 6, backgroundColor: palette.bgContent },
  productTitle: { fontSize: 14, lineHeight: 20 },
  productLabel: { marginTop: 4, fontSize: 12, lineHeight: 16, color: palette.textLight },
  productSlogan: { marginTop: 4, fontSize: 12, lineHeight: 16, color: palette.primary },
  productBottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 8,
  },
  productPrice: { flexDirection: 'row', alignItems: 'baseline' },
  productBuy: {
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primary,
  },
  productPricePrefix: { fontSize: 12, fontWeight: 'bold', color: palette.primaryText },
  productPriceNum: { fontSize: 18, fontWeight: 'bold', color: palette.primaryText },
  spec: {
    alignSelf: 'flex-start',
    marginTop: 4,
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: palette.textLight,
    backgroundColor: palette.bgColor,
  },
  lineThrough: { textDecorationLine: 'line-through', color: palette.textLight },

  // Forms
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: 16,
    backgroundColor: colors.surface,
  },
  cellBorder: { borderBottomWidth: 1, borderColor: palette.border },
  left: { width: 96, fontSize: 14 },
  textInput: { flex: 1, height: 40, padding: 0, fontSize: 14 },
  inputBox: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: palette.bgColor,
  },
  listButton: { marginHorizontal: 16, marginTop: 24 },
  listThumb: { width: 24, height: 24, marginRight: 12 },
  selectPicture: {
    width: 80,
    height: 80,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.bgColor,
  },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    width: '100%',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: colors.surface,
  },
  footerRemind: { paddingVertical: 8, fontSize: 12, textAlign: 'center', color: palette.textLight },
  protocol: { textDecorationLine: 'underline', color: palette.primary },

  // Buttons
  button: { height: 40, borderRadius: 20, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 16, textAlign: 'center', color: palette.btnColor },
  btpButton: {
    height: 40,
    paddingHorizontal: 24,
    borderWidth: 1,
    borderColor: palette.primary,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  btnBox: { position: 'absolute', left: 0, right: 0, bottom: 40, width: '100%', paddingHorizontal: 24 },
  btnWrap: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  btn: {
    height: 32,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.outline,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  btn3: {
    height: 32,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: palette.primary,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  btn2Content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  applyBtn: {
    height: 44,
    marginHorizontal: 16,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primary,
  },
  applyBtnText: { fontSize: 16, fontWeight: '500', color: palette.btnColor },

  // Titles
  loginTitle: { fontSize: 30, lineHeight: 40, fontWeight: '600' },
  codeTitle: { fontSize: 28, lineHeight: 36, fontWeight: '600' },
  codePhone: { fontSize: 16, lineHeight: 24, color: palette.textLight },
  modalTitle: { paddingVertical: 16, fontSize: 16, lineHeight: 24, fontWeight: '600', textAlign: 'center' },

  // Modals
  modalBox: { width: '80%', maxHeight: '60%', borderRadius: 6, overflow: 'hidden', backgroundColor: colors.surface },
  modalBtnWrap: { flexDirection: 'row', borderTopWidth: 1, borderColor: palette.border },

  // The floating button that leads back from pages without a header
  back: {
    position: 'absolute',
    top: 8,
    left: 12,
    zIndex: 10,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
