import { handbagSimpleIcon } from './handbag-simple';
import { Icon } from './Icon';

/** The shopping bag of the way back to the home tab. */
export function BagIconSvg() {
  return <Icon icon={handbagSimpleIcon} size={18} color="#666666" />;
}
