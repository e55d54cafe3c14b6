import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/GradientButton';
import { AuthFormStyles } from '@/widgets/styles/AuthFormStyles';

export const FormBar = (props: { text: string; onPress: () => void }) => (
  <GradientButton
    {...props}
    gradientStart={palette.gradientStart3}
    gradientEnd={palette.gradientEnd3}
    style={AuthFormStyles.btn3}
    textStyle={AuthFormStyles.btn2Content}
  />
);
