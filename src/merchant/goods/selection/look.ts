import { StyleSheet } from 'react-native';

export const selectionColors = { action: '#005cef', good: '#00c781', bad: '#ff4040' };

/** Makes a `GradientButton` plain blue. */
export const blueButton = {
  gradientStart: selectionColors.action,
  gradientEnd: selectionColors.action,
  disabledGradientStart: selectionColors.action,
  disabledGradientEnd: selectionColors.action,
};

/** What the screens of the selection share. */
export const look = StyleSheet.create({
  page: { paddingBottom: 24 },
  heading: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  button: { height: 44, marginHorizontal: 12, marginTop: 16, borderRadius: 22 },
  footerButton: { flex: 1, height: 44, borderRadius: 22 },
});
