import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/GradientButton';

/** The button under the forms of signing in. */
export const SubmitBar = (props: { text: string; onPress: () => void }) => (
  <GradientButton
    {...props}
    gradientStart={palette.gradientStart3}
    gradientEnd={palette.gradientEnd3}
    style={styles.bar}
  />
);

const styles = StyleSheet.create({ bar: { height: 44, borderRadius: 22 } });
