// Runs the Android and the iOS bundle in Node. Only some tests: `npm run phones -- -t 'OrderDetail|Zone'`.
import { mkdirSync } from 'node:fs';
import { bin, installPackages, run } from './setup.mjs';

installPackages();
mkdirSync('dist/phone', { recursive: true });
// Development bundles: only they say what React Native doesn't like.
for (const system of ['android', 'ios']) {
  const options = `--platform ${system} --dev true --entry-file index.ts --bundle-output dist/phone/${system}.js`;
  run(bin('expo'), ['export:embed', ...options.split(' ')], { EXPO_OFFLINE: '1', CI: '1' });
}
run(bin('vitest'), ['run', '-c', 'vitest.phones.mts', ...process.argv.slice(2)]);
