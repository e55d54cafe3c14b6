import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art, picture } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { Avatar } from '@/widgets/media/Avatar';
import { FittedImage } from '@/widgets/media/FittedImage';
import { InviteCodeTab } from '../../parts/InviteCodeTab';

const AVATAR = 76;

export function RecommenderCard({ showsLevel }: { showsLevel: boolean }) {
  const { avatar, nickname, identity } = useStore((state) => state.user.detail);
  const { width } = useWindowDimensions();
  const level = identity?.recommendLevel;
  return (
    <Card style={styles.card}>
      <View style={styles.cover}>
        <FittedImage uri={picture('resource/kivo/team-bg.png')} width={width - 40} />
        <Avatar uri={avatar} size={AVATAR} style={styles.avatar} />
      </View>
      <View style={styles.info}>
        <View style={styles.who}>
          <Text style={styles.name} numberOfLines={1}>
            {nickname}
          </Text>
          {showsLevel && <Text style={styles.level}>{level ? `好物推荐官 v${level}` : '用户'}</Text>}
        </View>
        <View style={styles.ways}>
          <PlainTouchable style={styles.cardLink} onPress={() => NavigationService.navigate('Card')}>
            <Image source={art('team-id')} style={styles.cardIcon} />
            <Text style={styles.cardText}>我的名片</Text>
          </PlainTouchable>
          <InviteCodeTab onWhite icon="2022-01-26/%E4%BA%8C%E7%BB%B4%E7%A0%81.png" />
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 8 },
  cover: { minHeight: AVATAR - 24, marginHorizontal: -8 },
  avatar: { position: 'absolute', left: 8, bottom: -24, borderWidth: 2, borderColor: colors.inverse },
  info: { flexDirection: 'row', marginTop: 4, gap: 12 },
  who: { flex: 1, alignItems: 'flex-start', marginTop: 28, gap: 6 },
  name: { maxWidth: '100%', fontSize: 18, lineHeight: 24, fontWeight: '600' },
  level: {
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: palette.primary,
    lineHeight: 18,
    color: palette.primaryText,
  },
  ways: { alignItems: 'flex-end' },
  cardLink: { flexDirection: 'row', alignItems: 'center', height: 40, gap: 4 },
  cardIcon: { width: 20, height: 15 },
  cardText: { fontSize: 14 },
});
