// Lists the routes whose screen isn't built yet, by area.
import { areas } from '../src/app/tables';

let missing = 0;
for (const [area, table] of Object.entries(areas)) {
  const names = Object.keys(table).filter((name) => !table[name]!.screen);
  missing += names.length;
  if (names.length) console.log(`${area} (${names.length} of ${Object.keys(table).length})\n  ${names.join(' ')}\n`);
}
console.log(missing ? `${missing} screens are missing.` : 'Every route has its screen.');
