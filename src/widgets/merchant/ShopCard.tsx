import { View, type StyleProp, type TextStyle } from 'react-native';
import idPicture from '@/asset/img/store/store-id.png';
import logoPicture from '@/asset/img/store/store-logo.png';
import namePicture from '@/asset/img/store/store-name.png';
import phonePicture from '@/asset/img/store/store-phone.png';
import { Image } from '@/platform/Image';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { splitList } from '../data/records';
import { caretRightIcon } from '../icons/caret-right';
import { Icon } from '../icons/Icon';
import { ShopInfoStyles as styles } from '../styles/ShopInfoStyles';

const pictures = { logo: logoPicture, name: namePicture, id: idPicture, phone: phonePicture };

export interface ShopRow {
  /** One of the app's own pictures, or one of the picture host. */
  icon: keyof typeof pictures | { uri: string };
  label: string;
  value?: string | number | null;
  /** Shown instead of a value. Null keeps the empty circle. */
  logo?: string | null;
  /** After which line the value is cut. */
  lines?: number;
  valueStyle?: StyleProp<TextStyle>;
  /** Rows that can be tapped have one anyway. */
  arrow?: boolean;
  onPress?: () => void;
}

/** A white card of a shop's particulars, one to a row. */
export const ShopCard = ({ rows }: { rows: ShopRow[] }) => (
  <View style={styles.listBox}>
    {rows.map((row, index) => (
      <Row key={row.label} {...row} last={index === rows.length - 1} />
    ))}
  </View>
);

function Row({
  icon,
  label,
  value,
  logo,
  lines,
  valueStyle,
  onPress,
  arrow = !!onPress,
  last,
}: ShopRow & { last: boolean }) {
  const Frame = onPress ? PlainTouchable : View;
  return (
    <Frame style={[styles.listBoxWrap, !last && styles.borderBottom]} onPress={onPress}>
      <View style={styles.listText}>
        <Image source={typeof icon === 'string' ? pictures[icon] : icon} style={styles.listImage} />
        <Text style={styles.listLabel}>{label}</Text>
      </View>
      {logo === undefined ? (
        <Text style={[styles.value, valueStyle]} numberOfLines={lines}>
          {value}
        </Text>
      ) : (
        <Image source={{ uri: splitList(logo)[0] }} style={styles.logo} />
      )}
      {arrow && (
        <View style={styles.myIcon}>
          <Icon icon={caretRightIcon} size={16} color={palette.info} />
        </View>
      )}
    </Frame>
  );
}
