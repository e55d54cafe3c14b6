import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ChatConversation } from '@/shell/api/chat';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, useStore, WsActions } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { CatalogList } from '@/widgets/enums';
import { markChanged } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { WithUser } from '../../parts/WithUser';
import { ConversationRow } from './ConversationRow';
import { useConversations } from './useConversations';

/** The user's conversations; for a shop's people also the ways to its notices. */
export const History = () => (
  <WithUser>
    <Conversations />
  </WithUser>
);

function Conversations() {
  const { msgUserId, shopId } = useStore((state) => state.user.detail);
  const { list, markRead } = useConversations();

  function open({ chatId, friendId, nickname, serviceName, tenantId, avatar, unreadCount }: ChatConversation) {
    if (unreadCount > 0) markChanged();
    markRead(chatId);
    dispatch(WsActions.updateFriend({ id: friendId, nickname, serviceName, tenantId, avatar, msgUserId }));
    NavigationService.navigate('Chat', { from: 'history' });
  }
  return (
    <PagedList
      {...list}
      paddingBottom={0}
      keyExtractor={({ chatId }) => chatId}
      header={<View style={styles.head}>{!!shopId && <NoticeEntries />}</View>}
      renderItem={({ item }) => <ConversationRow row={item} onPress={() => open(item)} />}
    />
  );
}

const NoticeEntries = () => (
  <View style={styles.entries}>
    {CatalogList.map(({ value, title }) => (
      <PlainTouchable
        key={value}
        style={styles.entry}
        onPress={() => NavigationService.navigate('NoticeSys', { type: value })}
      >
        <Image source={art(`history2-icon${value + 1}`)} style={styles.icon} />
        <Text>{title}</Text>
      </PlainTouchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  head: { borderBottomWidth: 8, borderColor: '#F7F8F9' },
  entries: { flexDirection: 'row', paddingTop: 8, paddingBottom: 16 },
  entry: { flex: 1, alignItems: 'center', gap: 8 },
  icon: { width: 52, height: 52, borderRadius: 26 },
});
