import { Icon } from './icon/Icon';

/** The shopping bag of the way back to the home tab. */
export function BagIconSvg() {
  return <Icon name="handbag-simple" size={18} color="#666666" />;
}
