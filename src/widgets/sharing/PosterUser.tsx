import { Image, StyleSheet, View } from 'react-native';
import type { UserDetail } from '@/shell/api/app/user';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';

/** Who shares the poster, and what they say. */
export function PosterUser({ user, slogan }: { user: UserDetail; slogan: string }) {
  return (
    <View style={styles.row}>
      <Image source={{ uri: user.avatar }} style={styles.avatar} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          好友 {user.nickname}
        </Text>
        <Text numberOfLines={2}>{slogan}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  avatar: { width: 40, height: 40, borderRadius: 20, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 10 },
  name: { color: palette.textLight },
});
