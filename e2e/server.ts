import { spawn } from 'node:child_process';
import type { TestProject } from 'vitest/node';
import { freePort } from '../scripts/setup.mjs';

declare module 'vitest' {
  interface ProvidedContext {
    address: string;
  }
}

/** The sandbox with the web build of a folder. */
export async function startServer(build = process.env.DIST || 'dist') {
  const port = await freePort(3200 + (process.pid % 1000));
  const address = `http://localhost:${port}`;
  const server = spawn('node_modules/.bin/tsx', ['sandbox/main.ts'], {
    env: { ...process.env, PORT: `${port}`, DIST: build },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const latest = Date.now() + 20_000;
  while (!(await fetch(address).catch(() => undefined))?.ok) {
    if (server.exitCode !== null || Date.now() > latest)
      throw new Error('The sandbox shows no app; is there a web build in its folder?');
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  return { address, stop: () => server.kill() };
}

export default async function setup(project: TestProject) {
  const { address, stop } = await startServer();
  project.provide('address', address);
  return stop;
}
