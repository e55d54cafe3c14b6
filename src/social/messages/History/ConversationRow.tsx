import { StyleSheet, View } from 'react-native';
import type { ChatConversation } from '@/shell/api/chat';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Avatar } from '@/widgets/media/Avatar';
import { dealChatTime } from '../../chat/dealChatTime';

const labels = { voice: '语音消息', image: '图片消息' };

export function ConversationRow({ row, onPress }: { row: ChatConversation; onPress: () => void }) {
  const { avatar, nickname, serviceName, type, content, createdAt, unreadCount } = row;
  return (
    <PlainTouchable style={styles.row} onPress={onPress}>
      <Avatar uri={avatar} size={50} orDefault bare />
      <View style={styles.body}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {nickname}
            {!!serviceName && <Text style={styles.service}>{` ${serviceName}`}</Text>}
          </Text>
          <Text style={styles.time}>{dealChatTime(createdAt).timeStr}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.last} numberOfLines={1}>
            {type && (type === 'text' ? content : labels[type])}
          </Text>
          {unreadCount > 0 && (
            <Text style={styles.unread} aria-label={`${unreadCount}条未读`}>
              {unreadCount}
            </Text>
          )}
        </View>
      </View>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  row: { height: 74, flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16 },
  body: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 4,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: palette.border,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '500' },
  service: { fontWeight: '400', color: palette.primary },
  time: { fontSize: 10, color: palette.textLighter },
  last: { flex: 1, fontSize: 14, lineHeight: 20, color: palette.textLight },
  unread: {
    minWidth: 18,
    paddingHorizontal: 5,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: '#F05D5D',
  },
});
