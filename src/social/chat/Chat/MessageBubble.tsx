import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import otherWaves from '@/asset/img/chat/voice/left-voice.gif';
import ownWaves from '@/asset/img/chat/voice/right-voice.gif';
import ownStill from '@/asset/img/chat/voice/voice_mine.png';
import otherStill from '@/asset/img/chat/voice/voice_other.png';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RowErrorBoundary } from '@/widgets/loading/RowErrorBoundary';
import { Avatar } from '@/widgets/media/Avatar';
import type { ShownMessage } from './thread';

interface Props {
  message: ShownMessage;
  isMy: boolean;
  headUrl?: string;
  isPlaying: boolean;
  /** Only where the avatar leads somewhere. */
  onAvatar?: () => void;
  onShowImage: (url: string) => void;
  onPlay: (message: ShownMessage) => void;
}

export const MessageBubble = memo(function MessageBubble(props: Props) {
  const { message, isMy, headUrl, onAvatar } = props;
  const avatar = <Avatar uri={headUrl} size={40} orDefault bare />;
  return (
    <View style={styles.message}>
      {!!message.time && <Text style={styles.time}>{message.time}</Text>}
      <View style={[styles.row, isMy && styles.ownRow]}>
        {onAvatar ? (
          <PlainTouchable aria-label="店铺资料" onPress={onAvatar}>
            {avatar}
          </PlainTouchable>
        ) : (
          avatar
        )}
        <View style={[styles.content, isMy && styles.ownContent]}>
          <RowErrorBoundary record={message}>
            <Content {...props} />
          </RowErrorBoundary>
          {isMy && <Text style={styles.mark}>{message.isRead ? '已读' : '未读'}</Text>}
        </View>
      </View>
    </View>
  );
});

function Content(props: Props) {
  const { message, isMy, onShowImage } = props;
  switch (message.type) {
    case 'text':
      return (
        <View style={[styles.bubble, isMy ? [styles.ownCorner, styles.own] : styles.otherCorner]}>
          <Text selectable style={[styles.text, isMy && styles.ownText]}>
            {message.content}
          </Text>
        </View>
      );
    case 'image':
      return (
        <PlainTouchable aria-label="图片消息" onPress={() => onShowImage(message.content)}>
          <Image source={{ uri: message.content }} style={styles.picture} />
        </PlainTouchable>
      );
    case 'voice':
      return <Voice {...props} />;
    default:
      return null;
  }
}

function Voice({ message, isMy, isPlaying, onPlay }: Props) {
  const seconds = Math.floor(Number(message.duration) / 1000) || 0;
  const width = Math.min(50 + 2 * seconds, useWindowDimensions().width / 2);
  const [waves, still] = isMy ? [ownWaves, ownStill] : [otherWaves, otherStill];
  return (
    <PlainTouchable
      aria-label={`语音消息 ${seconds}秒`}
      aria-busy={isPlaying}
      style={[styles.bubble, styles.voice, isMy ? [styles.ownCorner, styles.ownRow] : styles.otherCorner, { width }]}
      onPress={() => onPlay(message)}
    >
      <Image source={isPlaying ? waves : still} style={styles.waves} />
      <Text style={styles.seconds}>{`${seconds}"`}</Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  message: { paddingHorizontal: 12, paddingVertical: 8 },
  time: { marginBottom: 12, textAlign: 'center', color: palette.textLight },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  ownRow: { flexDirection: 'row-reverse' },
  content: { maxWidth: '60%', alignItems: 'flex-start' },
  ownContent: { alignItems: 'flex-end' },
  bubble: {
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: 24,
    backgroundColor: colors.surface,
  },
  own: { backgroundColor: palette.primaryChat },
  ownCorner: { borderTopRightRadius: 6 },
  otherCorner: { borderTopLeftRadius: 6 },
  text: { fontSize: 16, lineHeight: 20 },
  ownText: { color: colors.inverse },
  picture: { width: 75, height: 140, borderRadius: 10, backgroundColor: palette.border },
  voice: { height: 40, paddingHorizontal: 10, flexDirection: 'row', alignItems: 'center', gap: 4 },
  waves: { width: 11, height: 16 },
  seconds: { fontSize: 14 },
  mark: { marginTop: 4, color: palette.textLighter },
});
