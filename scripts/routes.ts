// Lists the routes whose screen isn't built yet, by area.
import { Module } from 'node:module';

// The tables are only read here. The spinner that their screens would show needs React Native, which Node can't load.
const spinner = require.resolve('../src/shell/navigation/Waiting');
require.cache[spinner] = Object.assign(new Module(spinner), { loaded: true });
const { areas } = require('../src/app/tables') as typeof import('../src/app/tables');

let missing = 0;
for (const [area, table] of Object.entries(areas)) {
  const names = Object.keys(table).filter((name) => !table[name]!.screen);
  missing += names.length;
  if (names.length) console.log(`${area} (${names.length} of ${Object.keys(table).length})\n  ${names.join(' ')}\n`);
}
console.log(missing ? `${missing} screens are missing.` : 'Every route has its screen.');
