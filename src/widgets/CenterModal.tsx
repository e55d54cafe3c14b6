import { Popup, type PopupProps } from './Popup';
import { CommonStyles } from './styles/CommonStyles';

/** A white box in the middle of the dimmed screen. */
export function CenterModal({ style, ...rest }: PopupProps) {
  return <Popup {...rest} place="center" style={[CommonStyles.modalBox, style]} />;
}
