import type { ChatFrame, ChatRequest } from '@/shell/api/chat';
import { AppActions, dispatch, store, WsActions } from '@/shell/store';
import { bindSocket, giveUp, isAlive, isOpen, openSocket, sendOn } from './socket';

export interface LineListener {
  /** The line has an open socket that it didn't have before: the time to ask for the first page. */
  onOpen(now: number): void;
  onFrame(frame: ChatFrame): void;
  /** Nothing that was asked for will come. */
  onClose(): void;
}
export type Line = ReturnType<typeof createLine>;

const OPENS_WITHIN = 5000;

/** Sockets whose owner has gone, as against those that the service or the heartbeat has closed. */
const orphans = new WeakSet<WebSocket>();

function rearm() {
  dispatch(WsActions.clearTimer());
  dispatch(WsActions.setTimer());
}

/** A screen's way to the chat service, through one socket after another. It never reconnects unasked. */
export function createLine(listener: LineListener) {
  let socket: WebSocket | undefined;
  let owned = false;
  let ended = false;
  const waiting = new Set<() => void>();
  const wake = () => waiting.forEach((done) => done());

  function bind(bound: WebSocket) {
    const current = () => socket === bound;
    dispatch(WsActions.updateWebsocket(bound));
    rearm();
    bindSocket(bound, {
      onOpen() {
        if (!current()) return;
        rearm();
        listener.onOpen(Date.now());
        wake();
      },
      onFrame(frame) {
        if (!current()) return;
        rearm();
        // The personal centre shows how many are unread.
        if (frame?.type === 'MESSAGE') dispatch(AppActions.setRefresh(true));
        if (frame) listener.onFrame(frame);
      },
      onClose() {
        if (!current()) return;
        if (orphans.has(bound)) return void connect();
        listener.onClose();
        wake();
      },
    });
  }

  /** Takes the socket back from other screens, or opens a new one. Answers whether it is open already. */
  function connect(): boolean {
    if (ended) return false;
    if (!isAlive(socket)) [socket, owned] = [openSocket(), true];
    bind(socket);
    return isOpen(socket);
  }

  return {
    connect,
    /** With `borrow` on the socket of the slice, which then stays its owner's. */
    start(borrow: boolean) {
      const lent = store.getState().ws.websocket;
      [socket, owned, ended] = [borrow ? lent : undefined, false, false];
      if (connect()) listener.onOpen(Date.now());
    },
    end() {
      if (socket && owned) {
        orphans.add(socket);
        giveUp(socket);
      }
      [socket, ended] = [undefined, true];
      wake();
    },
    send: (request: ChatRequest) => sendOn(socket, request),
    /** Opens a closed socket first, and waits a little for that. Answers whether the request went out. */
    async deliver(request: ChatRequest): Promise<boolean> {
      if (!ended && !isOpen(socket) && !connect())
        await new Promise<void>((resolve) => {
          const late = setTimeout(done, OPENS_WITHIN);
          function done() {
            clearTimeout(late);
            waiting.delete(done);
            resolve();
          }
          waiting.add(done);
        });
      return sendOn(socket, request);
    },
  };
}
