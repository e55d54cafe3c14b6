// Everything that must hold before a change lands. `npm test -- quick` leaves out what needs a browser.
import { spawnSync } from 'node:child_process';
import { bin, exportWeb, installPackages, run, startWeight } from './setup.mjs';

const START_LIMIT_KB = 300;
const quick = process.argv.includes('quick');
const found = (command, ...args) => spawnSync(command, args, { encoding: 'utf8' });

function needBrowser() {
  const missing = [
    ...(found('which', 'chromium').status === 0 || process.env.CHROMIUM ? [] : ['chromium']),
    ...(found('fc-list', ':lang=zh').stdout?.trim() ? [] : ['fontconfig', 'fonts-noto-cjk']),
  ];
  if (!missing.length) return;
  if (process.getuid?.() !== 0 || found('which', 'apt-get').status !== 0) {
    console.error(`The browser tests need these packages: ${missing.join(', ')}. Install them, then run this again.`);
    process.exit(1);
  }
  run('apt-get', ['update', '-qq']);
  run('apt-get', ['install', '-y', '-qq', ...missing], { DEBIAN_FRONTEND: 'noninteractive' });
}

function needLightStart(folder) {
  const weight = startWeight(folder);
  console.log(`The start waits for ${weight} KB of compressed script; the limit is ${START_LIMIT_KB}.`);
  if (weight <= START_LIMIT_KB) return;
  console.error('That is too much. docs/decisions/one-chunk-per-area.md tells what gets into the start.');
  process.exit(1);
}

installPackages();
if (!quick) needBrowser();
run(bin('tsc'), ['--noEmit']);
run(bin('oxlint'), ['--deny-warnings']);
run(bin('oxfmt'), ['--check', '.']);
run(bin('vitest'), ['run']);
if (!quick) {
  exportWeb('dist');
  needLightStart('dist');
  run(bin('vitest'), ['run', '-c', 'vitest.e2e.mts']);
}
