import { View } from 'react-native';
import { palette } from '@/shell/palette';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Icon } from '../icons/Icon';
import { starIcon } from '../icons/star';
import { starFillIcon } from '../icons/star-fill';

interface Props {
  star?: number;
  max?: number;
  size?: number;
  /** Makes the stars tappable; gets the new score. */
  onPress?: (star: number) => void;
}

/** A score as a row of stars. */
export function StarRating({ star = 0, max = 5, size = 14, onPress }: Props) {
  const stars = Array.from({ length: max }, (_, position) => {
    const filled = position < star;
    const icon = (
      <Icon
        key={position}
        icon={filled ? starFillIcon : starIcon}
        size={size}
        color={filled ? palette.starPrimary : palette.textLighter}
      />
    );
    if (!onPress) return icon;
    return (
      <PlainTouchable
        key={position}
        aria-label={`${position + 1}星`}
        style={{ paddingVertical: (40 - size) / 2, paddingHorizontal: 4 }}
        onPress={() => onPress(position + 1)}
      >
        {icon}
      </PlainTouchable>
    );
  });
  return (
    <View role={onPress ? 'group' : 'img'} aria-label={`${star}星`} style={{ flexDirection: 'row', gap: 2 }}>
      {stars}
    </View>
  );
}
