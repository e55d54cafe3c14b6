import { colors } from '@/shell/colors';
import { handbagSimpleIcon } from './handbag-simple';
import { Icon } from './Icon';

/** The shopping bag on the button that leads to the home tab. */
export function BagIconSvg() {
  return <Icon icon={handbagSimpleIcon} size={18} color={colors.textSecondary} />;
}
