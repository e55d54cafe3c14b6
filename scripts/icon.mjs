// npm run icon -- heart heart-fill: takes icons of the Phosphor set (regular, or with -fill, -bold …) into the app.
import fs from 'node:fs';
import { createRequire } from 'node:module';

const { icons } = createRequire(import.meta.url)('@iconify-json/ph/icons.json');
const file = new URL('../src/widgets/icon/paths.json', import.meta.url);
const paths = fs.existsSync(file) ? JSON.parse(fs.readFileSync(file, 'utf8')) : {};

for (const name of process.argv.slice(2)) {
  const drawn = icons[name]?.body.match(/^<path fill="currentColor" d="([^"]+)"\/>$/);
  if (drawn) paths[name] = drawn[1];
  else console.error(`${name}: no such icon, or not a single path`);
}
const sorted = Object.fromEntries(Object.entries(paths).sort(([a], [b]) => (a < b ? -1 : 1)));
fs.writeFileSync(file, JSON.stringify(sorted, null, 2) + '\n');
