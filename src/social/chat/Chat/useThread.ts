import { useRef, useState } from 'react';
import type { ChatFrame, ChatMessage } from '@/shell/api/chat';
import type { Id } from '@/shell/api/endpoint';
import { showToast } from '@/shell/dialogs';
import { dispatch, WsActions } from '@/shell/store';
import { useStableCallbacks } from '@/widgets/hooks';
import { useConnection } from '../useConnection';
import { allRead, emptyThread, isWith, sameId, withMessage, withPage, type Thread } from './thread';

const pageSize = 10;

/** The messages with one partner: pages of the older ones, and those that arrive. */
export function useThread(friendId: Id, borrow: boolean) {
  const [thread, setThread] = useState(emptyThread);
  const [status, setStatus] = useState<'loading' | 'more' | 'complete' | 'failed'>('loading');
  const form = useRef({ pageNo: 1, endTime: 0, wantsOlder: false });
  // Frames follow one another faster than renders.
  const latest = useRef(thread);
  /** The partner's last message, while it has no receipt. */
  const unseenId = useRef<number>(undefined);

  function change(changed: (shown: Thread) => Thread) {
    latest.current = changed(latest.current);
    setThread(latest.current);
  }

  function ask(pageNo: number) {
    form.current.pageNo = pageNo;
    setStatus('loading');
    connection.ask({ pageNo, pageSize, eventType: 'chatPage', friendId, endTime: form.current.endTime });
  }
  const askOlder = () => ask(form.current.pageNo + 1);

  function takePage(value: Extract<ChatFrame, { type: 'CHAT_MESSAGES' }>['data']['value']) {
    const { pageNo, wantsOlder } = form.current;
    const page = Array.isArray(value?.data) ? value.data.filter(Boolean) : [];
    const first = Number(value?.pageNo ?? pageNo) === 1;
    if (page[0] && isWith(page[0], friendId)) {
      change((shown) => withPage(shown, page, first));
      if (page.some(({ isRead, msgUserId }) => !isRead && sameId(msgUserId, friendId))) unreadChanged();
    }
    // A new socket's first page may have joined older ones: paging goes on above those.
    const reached = Math.max(pageNo * pageSize, latest.current.messages.length - latest.current.arrived);
    Object.assign(form.current, { pageNo: Math.floor(reached / pageSize), wantsOlder: false });
    const hasMore = reached < Number(value?.total);
    setStatus(hasMore ? 'more' : 'complete');
    if (first && wantsOlder && hasMore) askOlder();
  }

  function sendReceipt() {
    const id = unseenId.current;
    if (id !== undefined && isInFront() && connection.send({ id, friendId, eventType: 'read' }))
      unseenId.current = undefined;
  }

  function takeMessage(message: ChatMessage) {
    dispatch(WsActions.addReceiveMessage(message));
    if (!isWith(message, friendId)) return;
    const fromPartner = sameId(message.msgUserId, friendId);
    if (fromPartner) unseenId.current = message.id;
    sendReceipt();
    change((shown) => withMessage(fromPartner || message.isRead ? allRead(shown) : shown, message));
  }

  function connect() {
    const open = connection.connect();
    if (open) sendReceipt();
    else setStatus('loading');
    return open;
  }

  const { connection, isInFront, unreadChanged } = useConnection(
    {
      // Pages end at this time: with an earlier one, messages written while the socket connected would be missed. Where
      // the phone's clock is slow, those on display are later than `now`.
      onOpen(now) {
        form.current.endTime = Math.max(now, latest.current.messages.at(-1)?.timestamp ?? 0);
        change((shown) => ({ ...shown, arrived: 0 }));
        ask(1);
      },
      onFrame({ type, data }) {
        if (type === 'CHAT_MESSAGES') takePage(data.value);
        if (type === 'MESSAGE') takeMessage(data);
        if ((type === 'READ' || type === 'FRIEND_OPEN_CHAT') && sameId(data, friendId)) change(allRead);
      },
      onClose: () => setStatus((before) => (before === 'loading' ? 'failed' : before)),
      onReturn: connect,
    },
    { borrow },
  );

  const { loadOlder } = useStableCallbacks({
    loadOlder() {
      // Remembered until after the first page, which a new socket asks for by itself.
      if (status === 'more') form.current.wantsOlder = true;
      if (!connect() || status === 'loading') return;
      if (status === 'more') askOlder();
      else showToast({ title: '没有更多了' });
    },
  });
  return { connection, messages: thread.messages, status, loadOlder };
}
export type ThreadStatus = ReturnType<typeof useThread>['status'];
