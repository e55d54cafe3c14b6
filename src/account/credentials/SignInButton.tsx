import { StyleSheet } from 'react-native';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { ControlStyles } from '@/widgets/styles/ControlStyles';

/** The button under the forms of signing in. */
export const SignInButton = (props: { text: string; onPress: () => void }) => (
  <GradientButton {...props} {...ControlStyles.gradientStyle} style={styles.button} />
);

const styles = StyleSheet.create({ button: { height: 44, borderRadius: 22 } });
