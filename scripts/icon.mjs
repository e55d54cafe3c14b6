// npm run icon -- heart heart-fill: takes icons of the Phosphor set (regular, or with -fill, -bold …) into the app.
// Each gets a module of its own, so that it is loaded only with the screens that show it.
import { renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const { icons } = createRequire(import.meta.url)('@iconify-json/ph/icons.json');

for (const name of process.argv.slice(2)) {
  const path = icons[name]?.body?.match(/^<path fill="currentColor" d="([^"]+)"\/>$/)?.[1];
  if (!path) {
    console.error(`${name}: no such icon, or not a single path`);
    process.exitCode = 1;
    continue;
  }
  const constant = `${name.replace(/-(.)/g, (_, letter) => letter.toUpperCase())}Icon`;
  const file = `src/widgets/icons/${name}.ts`;
  // In two steps: a bundler that is running never reads half a file.
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, `export const ${constant} = {\n  path: '${path}',\n};\n`);
  renameSync(draft, file);
  console.log(`import { ${constant} } from '@/widgets/icons/${name}';`);
}
