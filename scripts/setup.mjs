// What every command needs first: the packages of the lock file, installed.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import net from 'node:net';
import { gzipSync } from 'node:zlib';

const time = (path) => (existsSync(path) ? statSync(path).mtimeMs : 0);

export function installPackages() {
  if (time('node_modules/.package-lock.json') >= time('package-lock.json')) return;
  console.log('Installing packages …');
  run('npm', ['ci', '--no-audit', '--no-fund']);
}

/** Runs a command to its end; ends this process when it fails. */
export function run(command, args, env = {}) {
  const { status } = spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
  if (status !== 0) process.exit(status ?? 1);
}

export const bin = (name) => `node_modules/.bin/${name}`;

/** Makes the web build as it is released: without the code that nothing uses. */
export function exportWeb(folder) {
  run(bin('expo'), ['export', '-p', 'web', '--output-dir', folder], {
    EXPO_OFFLINE: '1',
    CI: '1',
    EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
    EXPO_UNSTABLE_TREE_SHAKING: '1',
  });
  // The first page needs nothing of what the areas share: that script comes last.
  const page = `${folder}/index.html`;
  const html = readFileSync(page, 'utf8');
  const [common] = /<script src="[^"]*__common[^"]*" defer><\/script>/.exec(html);
  writeFileSync(page, html.replace(common, '').replace('</body>', `${common}</body>`));
}

/** Kilobytes of compressed script that the first page of a web build waits for: all before the shared one. */
export function startWeight(folder) {
  const [awaited] = readFileSync(`${folder}/index.html`, 'utf8').split('__common');
  const scripts = [...awaited.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => readFileSync(folder + path));
  if (!scripts.length) throw new Error(`The page in ${folder} starts no script.`);
  return Math.ceil(scripts.reduce((sum, script) => sum + gzipSync(script, { level: 9 }).length, 0) / 1024);
}

export async function freePort(port) {
  const taken = await new Promise((resolve) => {
    const probe = net.connect({ port, host: 'localhost' });
    probe.once('connect', () => resolve(true)).once('error', () => resolve(false));
    probe.once('connect', () => probe.end());
  });
  return taken ? freePort(port + 1) : port;
}

/** Starts a command that runs until this process ends. */
export function start(command, args, env = {}) {
  const child = spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });
  for (const signal of ['SIGINT', 'SIGTERM', 'exit']) process.once(signal, () => child.kill());
  child.once('exit', (code) => process.exit(code ?? 0));
  return child;
}
