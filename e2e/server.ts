import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';

/** A sandbox of its own, on a free port, with the web build of a folder. */
export async function startServer(build = process.env.DIST || 'dist') {
  if (!existsSync(`${build}/index.html`)) throw new Error(`There is no web build in ${build}`);
  const server = spawn('node_modules/.bin/tsx', ['sandbox/main.ts'], {
    env: { ...process.env, PORT: '0', DIST: build },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const origin = await new Promise<string>((resolve, reject) => {
    server.once('exit', () => reject(new Error('The sandbox has not started')));
    server.stdout.on('data', (printed) => {
      const [told] = /http:\/\/localhost:\d+/.exec(String(printed)) ?? [];
      if (told) resolve(told);
    });
  });
  return { origin, stop: () => void server.kill() };
}
