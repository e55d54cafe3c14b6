import { socketServices } from '../sandbox/sockets';
import type { Connection } from '../sandbox/socketService';

type Handler<Event = unknown> = ((event: Event) => void) | null;

/** The app's `WebSocket`: the sandbox in the same process. As on a network, nothing arrives synchronously. */
export class SandboxSocket {
  readyState = 0;
  onopen: Handler = null;
  onerror: Handler = null;
  onmessage: Handler<{ data: string }> = null;
  onclose: Handler<{ code: number; reason: string }> = null;
  private connection?: Connection;

  constructor(url: string) {
    const { pathname, searchParams } = new URL(url);
    queueMicrotask(() => {
      const accept = socketServices[pathname]?.(Object.fromEntries(searchParams));
      if (!accept || this.readyState !== 0) return this.close();
      this.readyState = 1;
      this.connection = accept({
        send: (data) => queueMicrotask(() => this.readyState === 1 && this.onmessage?.({ data })),
        close: () => this.close(),
      });
      this.onopen?.({});
    });
  }

  send(text: string) {
    if (this.readyState === 0) throw new Error('The socket is still connecting.');
    if (this.readyState === 1) queueMicrotask(() => this.connection?.message(text));
  }

  close() {
    if (this.readyState === 3) return;
    this.readyState = 3;
    queueMicrotask(() => {
      this.connection?.closed();
      this.onclose?.({ code: 1005, reason: '' });
    });
  }
}
