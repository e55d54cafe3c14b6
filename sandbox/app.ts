import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { Hono, type Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { cors } from 'hono/cors';
import { calledAt, uploadUrl } from './origin';
import { receive, type Scene } from './calls';
import { Refusal, type Call, type Mounted } from './endpoints';
import { groups } from './groups';
import { handles } from './handles';
import { chime } from './sounds/chime';
import { farmSounds } from './sounds/farmSounds';
import { lazyState } from './state';
import { accounts, signedIn } from './world/account/accounts';
import { places } from './world/catalogue/shops/places';

const uploads = lazyState(() => new Map<string, File>());

/** Only pages of this machine may read replies, and only they may bring cookies along. */
const ownPages = /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

export const app = new Hono();
app.use('*', (c, next) => {
  calledAt(c.req.url);
  return next();
});
app.use('/pictures/*', cors());
app.use('/uploads/*', cors());
app.use('/videos/*', cors());
app.use('*', cors({ origin: (origin) => (ownPages.test(origin) ? origin : null), credentials: true }));

function callOf(c: Context): Call {
  const token = c.req.header('Authorization')?.replace(/^Bearer /, '');
  const { users, operators, userSessions, operatorSessions } = accounts();
  const known = <Person>(person: Person | undefined): Person => {
    if (!person) throw new Refusal('请登录', '000010');
    return person;
  };
  return {
    token,
    get visitor() {
      return signedIn(users, userSessions, token);
    },
    get user() {
      return known(signedIn(users, userSessions, token));
    },
    get operator() {
      return known(signedIn(operators, operatorSessions, token));
    },
    cookie: (name) => getCookie(c, name),
    setCookie: (name, value) => setCookie(c, name, value, { httpOnly: true, sameSite: 'Lax', path: '/' }),
  };
}

/** The reply that a demo or test has set, if it has. */
function staged(c: Context, { value, body, status, code, message = '' }: Scene) {
  const http = (status ?? 200) as 200;
  if (body !== undefined) return c.html(body, http);
  if (status || code) return c.json(code ? { code, message } : { status, message }, http);
  return value === undefined ? undefined : c.json({ code: '000000', message, value });
}

async function handled(c: Context, { name, handler }: Mounted, data: unknown) {
  try {
    return c.json({ code: '000000', message: '', value: (await handler(data as never, callOf(c))) ?? null });
  } catch (error) {
    if (error instanceof Refusal) return c.json({ code: error.code, message: error.message });
    console.error(name, error);
    return c.json({ status: 500, message: '服务器内部错误' }, 500);
  }
}

function mount(base: string, group: Mounted[], prefix = '') {
  for (const mounted of group) {
    const { method, url } = mounted.endpoint;
    app.on(method.toUpperCase(), base + url, async (c) => {
      const data = method === 'get' ? c.req.query() : await c.req.json();
      c.header('Cache-Control', 'no-store');
      const answer = async (scene?: Scene) => (scene && staged(c, scene)) ?? handled(c, mounted, data);
      return receive<Response>(prefix + mounted.name, data, answer);
    });
  }
}
mount('/api', groups.app);
mount('/admin-api', groups.admin, 'admin.');

/** Keeps uploaded files and returns their URLs. */
async function keep(c: Context, field: 'file' | 'files') {
  if (!callOf(c).visitor) return c.json({ code: '000010', message: '请登录' });
  const files = [(await c.req.parseBody({ all: true }))[field]].flat().filter((file) => file instanceof File);
  if (!files.length) return c.json({ code: '000001', message: '没有文件' });
  const urls = files.map((file) => {
    const name = `${randomUUID()}.${file.name.split('.').pop()?.replace(/\W/g, '') ?? ''}`;
    uploads().set(name, file);
    return uploadUrl(name);
  });
  return c.json({ code: '000000', message: '', value: field === 'file' ? urls[0] : urls });
}
app.post('/api/common/uploadFile', (c) => keep(c, 'file'));
app.post('/api/common/uploadMultiFile', (c) => keep(c, 'files'));

/** Players ask for parts of a file, and can only seek when they get them. */
function sendFile(c: Context, bytes: Uint8Array<ArrayBuffer>, type: string) {
  const range = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('Range') ?? '');
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes' };
  if (!range) return c.body(bytes, 200, headers);
  const from = Number(range[1]);
  const last = Math.min(Number(range[2] || Infinity), bytes.length - 1);
  const place = `bytes ${from}-${last}/${bytes.length}`;
  return c.body(bytes.slice(from, last + 1), 206, { ...headers, 'Content-Range': place });
}
app.get('/videos/:name', async (c) => {
  const name = c.req.param('name');
  if (!/^\w+\.mp4$/.test(name)) return c.notFound();
  // In two steps: the tests' bundler takes a pattern for files to bundle.
  const file = await readFile(new URL(name, new URL('videos/', import.meta.url))).catch(() => undefined);
  return file ? sendFile(c, new Uint8Array(file), 'video/mp4') : c.notFound();
});
app.get('/sounds/:name', (c) => sendFile(c, chime(parseInt(c.req.param('name')) || 0), 'audio/wav'));
app.get('/uploads/:name', async (c) => {
  const file = uploads().get(c.req.param('name'));
  return file ? sendFile(c, new Uint8Array(await file.arrayBuffer()), file.type) : c.notFound();
});

app.get('/map.html', async (c) => {
  const page = await readFile(new URL('pages/map.html', import.meta.url), 'utf8');
  return c.html(page.replace('const places = []', () => `const places = ${JSON.stringify(places)}`));
});

app.get('/event.html', async (c) => c.html(await readFile(new URL('pages/event.html', import.meta.url), 'utf8')));

for (const [name, make] of Object.entries(farmSounds)) {
  // Made once: a player asks for the parts of one file.
  let sound: Uint8Array<ArrayBuffer> | undefined;
  app.get(`/pictures/resource/kivo/${name}`, (c) => sendFile(c, (sound ??= make()), 'audio/wav'));
}
// The app's own films lie on the picture host.
app.get('/pictures/videos/:name', (c) => c.redirect(`/videos/${c.req.param('name')}`));
app.get('/pictures/*', async (c) => {
  // Loaded with the first picture: tests need none.
  const { keptPicture } = await import('./pictures/kept');
  const { type, body } = await keptPicture(decodeURIComponent(c.req.path.slice('/pictures/'.length)));
  return c.body(body, 200, { 'Content-Type': type, 'Cache-Control': 'public, max-age=86400' });
});

app.post('/sandbox/:name', async (c) => {
  const name = c.req.param('name');
  if (!Object.hasOwn(handles, name)) return c.notFound();
  const text = await c.req.text();
  const run = handles[name as keyof typeof handles] as (argument: unknown) => unknown;
  return c.json((await run(text ? JSON.parse(text) : undefined)) ?? null);
});

for (const base of ['/api/*', '/admin-api/*'])
  app.all(base, (c) => c.json({ status: 404, message: 'Not Found', path: c.req.path }, 404));
