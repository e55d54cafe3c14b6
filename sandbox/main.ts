import { existsSync } from 'node:fs';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { app } from './app';
import { phones } from './world/codes';

// With a web build at hand the sandbox serves the app too, from the same address.
const build = process.env.DIST || 'dist';
if (existsSync(`${build}/index.html`)) {
  app.use('*', serveStatic({ root: build }));
  app.get('*', serveStatic({ path: `${build}/index.html` }));
}

phones.show = (text) => console.log(text);

const port = Number(process.env.PORT || 3100);
serve({ fetch: app.fetch, port, hostname: '127.0.0.1' }, () => console.log(`sandbox: http://localhost:${port}`));
