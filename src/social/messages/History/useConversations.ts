import { useEffect, useRef, useState } from 'react';
import type { ChatConversation, ChatMessage } from '@/shell/api/chat';
import type { Page } from '@/shell/api/endpoint';
import { dispatch, store, WsActions, type RootState } from '@/shell/store';
import { useConnection } from '../../chat/useConnection';
import { withLastMessage, withPage } from './rows';

const pageSize = 10;

/** The rows with these messages applied; by default those that a chat has queued. */
const applied = (rows: ChatConversation[], { user, ws }: RootState, messages: ChatMessage[] = ws.receiveMessageList) =>
  messages.reduce((all, message) => withLastMessage(all, message, user.detail.msgUserId ?? 0, ws.friend.id), rows);

const emptyQueue = () => dispatch(WsActions.resetReceiveMessage());

/** The user's conversations, page by page from the chat socket. Spread `list` on a `PagedList`. */
export function useConversations() {
  const [rows, setRows] = useState(() => applied([], store.getState()));
  const [paging, setPaging] = useState({ pageNo: 0, hasMore: false, loading: true, failed: false });
  // Pages don't tell their number, but they come in the order in which they were asked for.
  const asked = useRef<number[]>([]);

  function ask(pageNo: number) {
    setPaging((before) => ({ ...before, loading: true, failed: false }));
    if (connection.ask({ pageNo, pageSize, eventType: 'chatHistory' })) asked.current.push(pageNo);
  }
  function reload() {
    // Earlier replies may have gone to a chat, or been lost with the last socket.
    asked.current = [];
    ask(1);
  }

  function takePage({ data, total }: Partial<Page<ChatConversation>>) {
    const pageNo = asked.current.shift() ?? 1;
    const page = Array.isArray(data) ? data : [];
    setRows((shown) => withPage(pageNo === 1 ? [] : shown, page));
    // The personal centre has no socket: it may have counted before these came.
    if (page.some((row) => row?.unreadCount > 0)) unreadChanged();
    setPaging({ pageNo, hasMore: pageNo * pageSize < Number(total), loading: asked.current.length > 0, failed: false });
  }

  const { connection, unreadChanged } = useConnection({
    onOpen: reload,
    onFrame({ type, data }) {
      if (type === 'CHAT_HISTORY') takePage(data.value ?? {});
      if (type !== 'MESSAGE') return;
      const state = store.getState();
      setRows((shown) => applied(shown, state, [data]));
      ask(1);
    },
    onClose: () => setPaging((before) => ({ ...before, loading: false, failed: before.loading })),
    onReturn() {
      const state = store.getState();
      setRows((shown) => applied(shown, state));
      emptyQueue();
      connection.connect();
      reload();
    },
  });
  useEffect(emptyQueue, []);

  /** A socket that has to be opened first asks for page 1 by itself. */
  function connectAndAsk(pageNo: number) {
    connection.connect();
    ask(pageNo);
  }
  const { pageNo, ...flags } = paging;
  return {
    list: {
      ...flags,
      list: rows,
      onRefresh: () => connectAndAsk(1),
      onEndReached() {
        if (flags.hasMore && !flags.loading && !asked.current.includes(pageNo + 1)) connectAndAsk(pageNo + 1);
      },
    },
    markRead: (chatId: string) =>
      setRows((shown) => shown.map((row) => (row.chatId === chatId ? { ...row, unreadCount: 0 } : row))),
  };
}
