/** The far end of a socket: a real one in `main.ts`, a stand-in in screen tests. */
export interface Peer {
  send(text: string): void;
  close(): void;
}
export interface Connection {
  message(text: string): void;
  closed(): void;
}

/** Looks at the query of the URL, and refuses the handshake by returning nothing. */
export type SocketService = (query: Record<string, string | undefined>) => ((peer: Peer) => Connection) | undefined;
