import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const [OPENING, CLOSING] = ['\n\t\t"', '\n\t\t}'];

/** Parsing the 100 MB of the emoji would stop the server for seconds, so entries are found by their indentation. */
function entriesOf(set: string) {
  const file = readFileSync(createRequire(import.meta.url).resolve(`@iconify-json/${set}/icons.json`));
  const starts = new Map<string, number>();
  for (let at = file.indexOf(OPENING); at >= 0; at = file.indexOf(OPENING, at + 1)) {
    const name = at + OPENING.length;
    starts.set(file.toString('utf8', name, file.indexOf('"', name)), at);
  }
  return (name: string): { body?: string; parent?: string } => {
    const at = starts.get(name);
    if (at === undefined) return {};
    return JSON.parse(file.toString('utf8', file.indexOf('{', at), file.indexOf(CLOSING, at) + CLOSING.length));
  };
}

/** Gives the drawing of an icon or of its alias. The set is read when the first picture needs it. */
export function iconSet(set: string) {
  let entry: ReturnType<typeof entriesOf> | undefined;
  return (name: string) => {
    entry ??= entriesOf(set);
    const { body, parent } = entry(name);
    return parent ? entry(parent).body : body;
  };
}
