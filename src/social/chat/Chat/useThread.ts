import { useRef, useState } from 'react';
import type { ChatFrame, ChatMessage } from '@/shell/api/chat';
import type { Id } from '@/shell/api/endpoint';
import { showToast } from '@/shell/dialogs';
import { AppActions, dispatch, WsActions } from '@/shell/store';
import { useRefocus, useSteady } from '@/widgets/hooks';
import { useLine } from '../useLine';
import { allRead, emptyThread, isWith, sameId, withMessage, withPage } from './thread';

const pageSize = 10;

/** The messages with one partner: pages of the older ones, and those that arrive. */
export function useThread(friendId: Id, borrow: boolean) {
  const [thread, setThread] = useState(emptyThread);
  const [status, setStatus] = useState<'loading' | 'more' | 'complete' | 'failed'>('loading');
  const form = useRef({ pageNo: 1, endTime: 0 });

  function ask(pageNo: number) {
    form.current.pageNo = pageNo;
    setStatus('loading');
    line.send({ pageNo, pageSize, eventType: 'chatPage', friendId, endTime: form.current.endTime });
  }

  function takePage(value: Extract<ChatFrame, { type: 'CHAT_MESSAGES' }>['data']['value']) {
    const { pageNo } = form.current;
    const page = Array.isArray(value?.data) ? value.data.filter(Boolean) : [];
    setStatus(pageNo * pageSize < Number(value?.total) ? 'more' : 'complete');
    if (!page[0] || !isWith(page[0], friendId)) return;
    setThread((shown) => withPage(shown, page, Number(value?.pageNo ?? pageNo) === 1));
    // They are read now, and the personal centre counts them.
    if (page.some(({ isRead, msgUserId }) => !isRead && sameId(msgUserId, friendId)))
      dispatch(AppActions.setRefresh(true));
  }

  function takeMessage(message: ChatMessage) {
    dispatch(WsActions.addReceiveMessage(message));
    if (!isWith(message, friendId)) return;
    const fromPartner = sameId(message.msgUserId, friendId);
    if (fromPartner) line.send({ id: message.id, friendId, eventType: 'read' });
    setThread((shown) => withMessage(fromPartner || message.isRead ? allRead(shown) : shown, message));
  }

  const line = useLine(
    {
      // Pages end here: by an earlier time, what was written while the socket connected would show nowhere.
      onOpen(now) {
        form.current.endTime = now;
        setThread((shown) => ({ ...shown, arrived: 0 }));
        ask(1);
      },
      onFrame({ type, data }) {
        if (type === 'CHAT_MESSAGES') takePage(data.value);
        if (type === 'MESSAGE') takeMessage(data);
        if ((type === 'READ' || type === 'FRIEND_OPEN_CHAT') && sameId(data, friendId)) setThread(allRead);
      },
      onClose: () => setStatus((before) => (before === 'loading' ? 'failed' : before)),
    },
    { borrow },
  );

  function connect() {
    const open = line.connect();
    if (!open) setStatus('loading');
    return open;
  }
  useRefocus(connect);

  const { loadOlder } = useSteady({
    loadOlder() {
      if (!connect() || status === 'loading') return;
      if (status === 'more') ask(form.current.pageNo + 1);
      else showToast({ title: '没有更多了' });
    },
  });
  return { line, messages: thread.messages, status, loadOlder };
}
export type ThreadStatus = ReturnType<typeof useThread>['status'];
