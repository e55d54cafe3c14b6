import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';

interface Props {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The main button of a shop's goods screens; it fills a row. */
export const GreenButton = (props: Props) => (
  <GradientButton
    {...props}
    gradientStart={palette.gradientStart4}
    gradientEnd={palette.gradientEnd4}
    disabledGradientStart="#b7eee9"
    disabledGradientEnd="#c3f9dd"
    style={styles.button}
  />
);

const styles = StyleSheet.create({ button: { flex: 1, opacity: 1 } });
