import { StyleSheet } from 'react-native';
import { colors } from '@/shell/colors';
import { picture } from '@/shell/config';

/** Stands for viewers of whom the room knows nothing. */
export const SOMEBODY = picture('resource/default-avatar.jpeg');
/** Around the picture of what is on air. */
export const ringOf = (isLive?: boolean) => ({ borderColor: isLive ? '#fe163d' : colors.inverse });

/** The controls and texts over the video. */
export const look = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  capsule: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  text: { lineHeight: 22, color: colors.inverse },
  small: { fontSize: 10, lineHeight: 14, color: colors.inverse },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: colors.inverse },
});
