import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { BlogPost } from '@/shell/api/app/blog';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { caretLeftIcon } from '@/widgets/icons/caret-left';
import { Icon } from '@/widgets/icons/Icon';
import { Avatar } from '@/widgets/media/Avatar';

/** The two sides of the screen's header; without a post, the usual ones. */
export function authorHeader(post: BlogPost | null | undefined, onFollow: () => void) {
  if (!post) return { headerLeft: undefined, headerRight: undefined };
  return {
    headerLeft: () => (
      <View style={styles.side}>
        <PlainTouchable style={styles.back} aria-label="返回" onPress={NavigationService.goBack}>
          <Icon icon={caretLeftIcon} size={20} color={palette.text} />
        </PlainTouchable>
        <Avatar uri={post.avatar} size={34} />
        <Text style={styles.name} numberOfLines={1}>
          {post.nickname}
        </Text>
      </View>
    ),
    headerRight: () => (
      <View style={styles.side}>
        <PillButton
          text={post.isAttention ? '已关注' : '关注'}
          filled={post.isAttention}
          color={palette.browsePrimary}
          size="small"
          style={styles.follow}
          onPress={onFollow}
        />
        <Image source={art('browse-share')} style={styles.share} />
      </View>
    ),
  };
}

const styles = StyleSheet.create({
  side: { flexDirection: 'row', alignItems: 'center' },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  name: { maxWidth: 120, marginLeft: 8, fontSize: 14, fontWeight: '500' },
  follow: { width: 64 },
  share: { width: 20, height: 20, marginHorizontal: 16 },
});
