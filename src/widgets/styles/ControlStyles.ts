import { Platform, StyleSheet } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';

const searchBar = (ground: string) =>
  StyleSheet.create({
    wrapper: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      height: 40,
      paddingLeft: 12,
      borderRadius: 20,
      backgroundColor: ground,
    },
    input: { flex: 1, minWidth: 0, height: 40, paddingVertical: 0, paddingHorizontal: 8, fontSize: 16 },
    cancelText: { fontSize: 16, color: palette.primary },
  });
const onGrey = searchBar(colors.surface);
const onWhite = searchBar(palette.bgContent);

/** The looks of the form controls, part by part. */
export const ControlStyles = {
  searchBarStyle: onGrey,
  searchPageBarStyle2: onWhite,
  searchPageBarStyle4: onWhite,
  searchPageBarStyle5: onWhite,

  inputStyle: StyleSheet.create({
    text: { minWidth: 72, marginRight: 12, fontSize: 16, lineHeight: 22 },
    // Phones zoom into an input whose text is smaller than 16.
    input: { flex: 1, minWidth: 0, height: 51, paddingVertical: 0, fontSize: 16 },
  }),

  stepperStyle: {
    ...StyleSheet.create({
      container: { flexDirection: 'row', alignItems: 'center' },
      input: {
        width: 40,
        height: Platform.OS === 'android' ? 40 : 28,
        padding: 0,
        borderRadius: 6,
        backgroundColor: palette.bgContent,
      },
      stepWrap: { width: 32, height: 40, alignItems: 'center', justifyContent: 'center' },
      stepText: { fontSize: 14, textAlign: 'center' },
      stepDisabled: { color: '#c8c9cc' },
    }),
    disabledStepTextColor: '#c8c9cc',
    highlightStepTextColor: palette.text as string,
  },

  /** Finished steps: the dot, the line below it and the ring around it. */
  stepStyle: StyleSheet.create({
    icon_s: { backgroundColor: palette.primary },
    tail_blue: { backgroundColor: palette.primary },
    head_blue_s: { borderColor: palette.primary },
  }),

  gradientStyle: {
    gradientStart: palette.gradientStart3,
    gradientEnd: palette.gradientEnd3,
    gradientColor: [palette.gradientStart3, palette.gradientEnd3] as const,
  },
};
