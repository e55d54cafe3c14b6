import { CommonStyles } from '../styles/CommonStyles';
import { Popup, type PopupProps } from './Popup';

/** A white box in the middle of the dimmed screen. */
export function CenterModal({ style, ...rest }: PopupProps) {
  return <Popup {...rest} place="center" style={[CommonStyles.modalBox, style]} />;
}
