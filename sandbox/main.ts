import { existsSync } from 'node:fs';
import { serve, upgradeWebSocket } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { WebSocketServer } from 'ws';
import { app } from './app';
import { socketServices } from './sockets';
import type { Connection } from './socketService';
import { phones } from './world/account/codes';

// Before the web build, which would answer these URLs too.
for (const [path, service] of Object.entries(socketServices))
  app.get(path, async (c, next) => {
    const accept = service(c.req.query());
    if (!accept) return c.body(null, 401);
    let connection: Connection | undefined;
    return upgradeWebSocket(() => ({
      onOpen: (_, socket) => void (connection = accept(socket)),
      onMessage: ({ data }) => connection?.message(String(data)),
      onClose: () => connection?.closed(),
    }))(c, next);
  });

// With a web build at hand the sandbox serves the app too, from the same origin.
const build = process.env.DIST || 'dist';
if (existsSync(`${build}/index.html`)) {
  app.use('*', serveStatic({ root: build }));
  app.get('*', serveStatic({ path: `${build}/index.html` }));
}

phones.show = (text) => console.log(text);

const websocket = { server: new WebSocketServer({ noServer: true }) };
serve({ fetch: app.fetch, port: Number(process.env.PORT || 3100), hostname: '127.0.0.1', websocket }, ({ port }) =>
  console.log(`sandbox: http://localhost:${port}`),
);
