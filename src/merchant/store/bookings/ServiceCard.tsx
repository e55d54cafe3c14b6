import { View } from 'react-native';
import { Image } from '@/platform/Image';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { ServiceListStyles as styles } from './ServiceListStyles';

export const stateColors = { plain: palette.info, waiting: '#FF9F2E', good: '#07C160', bad: palette.primaryText };

interface Props {
  picture?: string | null;
  title?: string | null;
  line?: string;
  state?: { label: string; color: string };
  onPress: () => void;
}

/** A row of the lists of booking settings and of registered activities. */
export const ServiceCard = ({ picture, title, line, state, onPress }: Props) => (
  <PlainTouchable style={styles.card} onPress={onPress}>
    {!!picture && <Image source={{ uri: picture }} style={styles.picture} />}
    <View style={styles.words}>
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      <Text style={styles.line} numberOfLines={1}>
        {line}
      </Text>
      <Text style={styles.line}>
        状态：{state && <Text style={[styles.line, { color: state.color }]}>{state.label}</Text>}
      </Text>
    </View>
    <Icon icon={caretRightIcon} size={16} color={palette.info} />
  </PlainTouchable>
);
