import type { ChatFrame, ChatRequest } from '@/shell/api/chat';
import { dispatch, store, WsActions } from '@/shell/store';
import { askOn, bindSocket, giveUp, isAlive, isGivenUp, isOpen, openSocket, sendOn, type Question } from './socket';

export interface ConnectionListener {
  /** The connection has an open socket that it didn't have before: the time to ask for the first page. */
  onOpen(now: number): void;
  onFrame(frame: ChatFrame): void;
  /** Nothing that was asked for will come. */
  onClose(): void;
}
export type Connection = ReturnType<typeof createConnection>;

function rearm() {
  dispatch(WsActions.clearTimer());
  dispatch(WsActions.setTimer());
}

/** A screen's way to the chat service, through one socket after another. It never reconnects unasked. */
export function createConnection(listener: ConnectionListener) {
  let socket: WebSocket | undefined;
  let owned = false;
  let ended = false;

  function bind(bound: WebSocket) {
    const current = () => socket === bound;
    dispatch(WsActions.updateWebsocket(bound));
    rearm();
    bindSocket(bound, {
      onOpen() {
        if (!current()) return;
        rearm();
        listener.onOpen(Date.now());
      },
      onFrame(frame) {
        if (!current()) return;
        rearm();
        if (frame) listener.onFrame(frame);
      },
      onClose() {
        if (!current()) return;
        if (isGivenUp(bound)) connect();
        else listener.onClose();
      },
    });
  }

  /** Takes the socket back from other screens, or opens a new one. Returns whether it is open already. */
  function connect(): boolean {
    if (ended) return false;
    if (!isAlive(socket)) [socket, owned] = [openSocket(), true];
    bind(socket);
    return isOpen(socket);
  }

  return {
    connect,
    /** With `borrow`, reuses the store's socket and leaves closing it to its owner. */
    start(borrow: boolean) {
      const lent = store.getState().ws.websocket;
      [socket, owned, ended] = [borrow ? lent : undefined, false, false];
      if (connect()) listener.onOpen(Date.now());
    },
    end() {
      if (socket && owned) giveUp(socket);
      [socket, ended] = [undefined, true];
    },
    hasEnded: () => ended,
    /** Only on an open socket. Returns whether the request went out; if its answer never comes, `onClose` does. */
    ask(question: Question): boolean {
      if (isOpen(socket)) void askOn(socket, question);
      return isOpen(socket);
    },
    /** Returns whether a socket that reads "open" has turned out to be dead. */
    isStale: async () => isOpen(socket) && !(await askOn(socket, 'ping')),
    send: (request: ChatRequest) => sendOn(socket, request),
    /** Opens a closed socket first. Returns whether the answer came. */
    async deliver(question: Question): Promise<boolean> {
      if (!isOpen(socket)) connect();
      return !!socket && askOn(socket, question);
    },
  };
}
