import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard } from '@/platform/keyboard';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { useStableCallbacks } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { WithUser } from '../../parts/WithUser';
import { InputBar } from './InputBar';
import { MessageBubble } from './MessageBubble';
import { MessageList, type MessageListHandle } from './MessageList';
import { createSender, type Partner } from './sender';
import { ShopButton } from './ShopButton';
import { sameId, type ShownMessage } from './thread';
import { useThread } from './useThread';
import { useVoicePlayer } from './useVoicePlayer';

const HEADER = 44;

/** The chat with the partner whom its opener has put into the store. */
export function Chat({ route, navigation }: ScreenProps<'Chat'>) {
  const friend = useStore((state) => state.ws.friend);
  // A copy: a conversation list that opens above makes the store forget the partner.
  const [partner, setPartner] = useState(friend);
  if (friend.id && friend !== partner) setPartner(friend);
  const { id, nickname, serviceName, tenantId } = partner;

  useEffect(() => {
    if (id) return;
    if (navigation.getState().routes.some(({ name }) => name === 'History')) NavigationService.navigate('History');
    else NavigationService.replace('History');
  }, [id, navigation]);

  useLayoutEffect(() => {
    navigation.setOptions({
      title: [nickname, serviceName].filter(Boolean).join(' '),
      headerRight: () => Number(tenantId) > 0 && <ShopButton id={tenantId!} />,
    });
  }, [navigation, nickname, serviceName, tenantId]);

  if (!id) return null;
  return (
    <WithUser>
      <Conversation key={id} partner={partner as Partner} borrow={route.params.from === 'history'} />
    </WithUser>
  );
}

function Conversation({ partner, borrow }: { partner: Partner; borrow: boolean }) {
  const { top } = useSafeAreaInsets();
  const me = useStore((state) => state.user.detail);
  const { connection, messages, status, loadOlder } = useThread(partner.id, borrow);
  const send = useMemo(() => createSender(partner, connection), [partner, connection]);
  const { playingId, toggle } = useVoicePlayer();
  const { open, previewer } = usePreviewer();
  const list = useRef<MessageListHandle>(null);
  const { showImage, showShop } = useStableCallbacks({
    showImage: (url: string) => open([url]),
    showShop: () => NavigationService.navigate('StoreData', { tenantId: partner.tenantId! }),
  });

  function draw(message: ShownMessage) {
    const isMy = sameId(message.msgUserId, me.msgUserId);
    return (
      <MessageBubble
        key={message.id}
        message={message}
        isMy={isMy}
        headUrl={isMy ? me.avatar : partner.avatar}
        isPlaying={message.id === playingId}
        onAvatar={!isMy && Number(partner.tenantId) > 0 ? showShop : undefined}
        onShowImage={showImage}
        onPlay={toggle}
      />
    );
  }
  return (
    <AboveKeyboard style={styles.page} keyboardVerticalOffset={top + HEADER}>
      <MessageList ref={list} messages={messages} status={status} onPull={loadOlder} draw={draw} />
      <InputBar send={send} onTyping={() => list.current?.showEnd()} parties={`${me.msgUserId} to ${partner.id}`} />
      {previewer}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.bgColor } });
