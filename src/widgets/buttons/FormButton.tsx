import { AuthFormStyles } from '../styles/AuthFormStyles';
import { ControlStyles } from '../styles/ControlStyles';
import { GradientButton } from './GradientButton';

const { gradientStart, gradientEnd } = ControlStyles.gradientStyle;

interface Props {
  text: string;
  onPress: () => void;
}

/** Submits a short form, such as a password or a name, right below its rows. */
export const FormButton = (props: Props) => (
  <GradientButton
    {...props}
    gradientStart={gradientStart}
    gradientEnd={gradientEnd}
    style={AuthFormStyles.btn3}
    textStyle={AuthFormStyles.btn2Content}
  />
);
