import { GradientButton } from '@/widgets/buttons/GradientButton';
import { AuthFormStyles } from '@/widgets/styles/AuthFormStyles';
import { ControlStyles } from '@/widgets/styles/ControlStyles';

export const FormBar = (props: { text: string; onPress: () => void }) => (
  <GradientButton
    {...props}
    {...ControlStyles.gradientStyle}
    style={AuthFormStyles.btn3}
    textStyle={AuthFormStyles.btn2Content}
  />
);
