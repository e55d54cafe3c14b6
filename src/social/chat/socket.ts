import type { ChatFrame, ChatRequest } from '@/shell/api/chat';
import { config } from '@/shell/config';
import { dispatch, store, WsActions } from '@/shell/store';
import { parseJson } from '@/widgets/data/records';

export interface SocketHandlers {
  onOpen(): void;
  /** For every frame. "pong" and what can't be read come without one. */
  onFrame(frame: ChatFrame | undefined): void;
  onClose(): void;
}
/** All but a read receipt get an answer. */
export type Question = Exclude<ChatRequest, { eventType: 'read' }> | 'ping';

interface Session {
  handlers?: SocketHandlers;
  /** Kept with the socket: by the time of the answer another screen may listen, or none. */
  unanswered: Set<{ question: Question; send(): void; settle(answered: boolean): void }>;
  givenUp?: boolean;
  closed?: boolean;
}

const ANSWERS_WITHIN = 8000;
const sessions = new WeakMap<WebSocket, Session>();

export const isOpen = (socket?: WebSocket): socket is WebSocket => socket?.readyState === 1;
const isConnecting = (socket?: WebSocket) => socket?.readyState === 0;
export const isAlive = (socket?: WebSocket): socket is WebSocket => isOpen(socket) || isConnecting(socket);
/** Whether its owner has given it up, rather than the service or the heartbeat closing it. */
export const isGivenUp = (socket: WebSocket) => !!sessions.get(socket)?.givenUp;

function answers(frame: ChatFrame | undefined, question: Question) {
  if (question === 'ping') return !frame;
  if (question.eventType === 'chatHistory') return frame?.type === 'CHAT_HISTORY';
  if (question.eventType === 'chatPage') return frame?.type === 'CHAT_MESSAGES';
  // A message has no id before the service has stored it.
  return (
    frame?.type === 'MESSAGE' &&
    frame.data.type === question.type &&
    Number(frame.data.friendId) === Number(question.friendId)
  );
}

const contentOf = (question: Question) => (question !== 'ping' && 'content' in question ? question.content : undefined);

/** Android can't close a socket that is still connecting: that one is closed again as soon as it opens. */
function close(socket: WebSocket) {
  sessions.get(socket)!.closed = true;
  socket.close();
}

/** As the signed-in user. The URL carries their chat token: it goes into no log. */
export function openSocket(chatToken = store.getState().user.detail.chatToken) {
  const socket = new WebSocket(encodeURI(`${config.websocketUrl}/login?token=Bearer ${chatToken}`));
  const session: Session = { unanswered: new Set() };
  sessions.set(socket, session);
  setTimeout(() => isConnecting(socket) && drop(socket), ANSWERS_WITHIN);

  socket.onopen = () => {
    if (session.closed) return socket.close();
    const early = [...session.unanswered];
    session.handlers?.onOpen();
    for (const { send } of early) send();
  };
  socket.onmessage = ({ data }) => {
    const parsed = parseJson<ChatFrame | null>(data, null);
    const frame = parsed?.type && parsed.data ? parsed : undefined;
    session.handlers?.onFrame(frame);
    const waiting = [...session.unanswered].filter(({ question }) => answers(frame, question));
    // The service may have trimmed or masked a text: then it answers the oldest.
    const exact =
      frame?.type === 'MESSAGE' && waiting.find(({ question }) => contentOf(question) === frame.data.content);
    (exact || waiting[0])?.settle(true);
  };
  socket.onerror = () => console.debug('chat socket: error');
  socket.onclose = ({ code, reason }) => {
    console.debug('chat socket: closed', code, reason);
    drop(socket);
  };
  return socket;
}

/** Frames go only to whoever has bound last. */
export function bindSocket(socket: WebSocket, handlers: SocketHandlers) {
  sessions.get(socket)!.handlers = handlers;
}

/** Returns whether it went out. */
export function sendOn(socket: WebSocket | undefined, request: ChatRequest | 'ping'): boolean {
  if (!isOpen(socket)) return false;
  socket.send(request === 'ping' ? request : JSON.stringify(request));
  return true;
}

/**
 * Sends as soon as the socket is open, and returns whether the answer came. A socket whose network is gone still reads
 * "open": one that doesn't answer in time is closed.
 */
export function askOn(socket: WebSocket, question: Question): Promise<boolean> {
  const session = sessions.get(socket)!;
  return new Promise((resolve) => {
    let late: ReturnType<typeof setTimeout>;
    const entry = {
      question,
      send() {
        late = setTimeout(() => drop(socket), ANSWERS_WITHIN);
        sendOn(socket, question);
      },
      settle(answered: boolean) {
        clearTimeout(late);
        session.unanswered.delete(entry);
        if (session.givenUp && !session.unanswered.size) close(socket);
        resolve(answered);
      },
    };
    session.unanswered.add(entry);
    if (!isConnecting(socket)) entry.send();
  });
}

/** Closes, and tells the listener at once: without a network the close event may take a minute. */
export function drop(socket: WebSocket) {
  const session = sessions.get(socket)!;
  const { handlers } = session;
  session.handlers = undefined;
  if (isAlive(socket)) close(socket);
  for (const { settle } of session.unanswered) settle(false);
  handlers?.onClose();
}

/** Closes a screen's own socket, once its replies are in. If the slice holds another screen's by now, that stays. */
export function giveUp(socket: WebSocket) {
  const session = sessions.get(socket)!;
  session.givenUp = true;
  if (!session.unanswered.size) close(socket);
  if (store.getState().ws.websocket === socket) dispatch(WsActions.updateWebsocket(undefined));
}
