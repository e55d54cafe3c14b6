import { existsSync } from 'node:fs';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { app } from './app';
import { phones } from './world/codes';

// With a web build at hand the sandbox serves the app too, from the same address.
if (existsSync('dist/index.html')) {
  app.use('*', serveStatic({ root: 'dist' }));
  app.get('*', serveStatic({ path: 'dist/index.html' }));
}

phones.show = (text) => console.log(text);

const port = Number(process.env.PORT || 3100);
serve({ fetch: app.fetch, port, hostname: '127.0.0.1' }, () => console.log(`sandbox: http://localhost:${port}`));
