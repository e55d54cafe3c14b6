import type { ChatFrame, ChatRequest } from '@/shell/api/chat';
import { config } from '@/shell/config';
import { dispatch, store, WsActions } from '@/shell/store';
import { parseJson } from '@/widgets/data/records';

export interface SocketHandlers {
  onOpen(): void;
  /** For every frame. "pong" and what can't be read come without one. */
  onFrame(frame: ChatFrame | undefined): void;
  onClose?(): void;
}

/** As the signed-in user. The address carries their chat token: it goes into no log. */
export const openSocket = (chatToken = store.getState().user.detail.chatToken) =>
  new WebSocket(encodeURI(`${config.websocketUrl}/login?token=Bearer ${chatToken}`));

export const isOpen = (socket?: WebSocket) => socket?.readyState === 1;
/** Open, or still connecting. */
export const isAlive = (socket?: WebSocket): socket is WebSocket => !!socket && socket.readyState <= 1;

/** Frames go only to whoever has bound last. */
export function bindSocket(socket: WebSocket, { onOpen, onFrame, onClose }: SocketHandlers) {
  socket.onopen = () => onOpen();
  socket.onmessage = ({ data }) => {
    const frame = parseJson<ChatFrame | null>(data, null);
    onFrame(frame?.type && frame.data ? frame : undefined);
  };
  socket.onerror = () => console.debug('chat socket: error');
  socket.onclose = ({ code, reason }) => {
    console.debug('chat socket: closed', code, reason);
    onClose?.();
  };
}

/** Answers whether it went out. */
export function sendOn(socket: WebSocket | undefined, request: ChatRequest | 'ping'): boolean {
  if (!isOpen(socket)) return false;
  socket?.send(request === 'ping' ? request : JSON.stringify(request));
  return true;
}

/** Closes a screen's own socket. The slice may hold another screen's by now: that one stays. */
export function giveUp(socket: WebSocket) {
  socket.close();
  if (store.getState().ws.websocket === socket) dispatch(WsActions.updateWebsocket(undefined));
}
