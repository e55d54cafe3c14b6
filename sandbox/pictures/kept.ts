import { createHash, randomUUID } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { font } from './fonts';

const here = join(fileURLToPath(import.meta.url), '..');
const cache = join(here, '../../node_modules/.cache/sandbox-pictures');
const digest = (text: string) => createHash('sha1').update(text).digest('hex');

/** All that a drawing depends on, besides its path: this folder imports nothing else of the project. */
const sources = [...readdirSync(here), '../../package-lock.json'];
const edition = digest(sources.map((file) => readFileSync(join(here, file), 'utf8')).join() + font.fontFiles);

let tidied: Promise<void> | undefined;
async function dropOldEditions() {
  for (const name of await readdir(cache))
    if (name !== edition) await rm(join(cache, name), { recursive: true, force: true });
}

/** In two steps, so that another sandbox never reads half a file. */
async function keep(file: string, content: Buffer) {
  const draft = join(cache, edition, randomUUID());
  await mkdir(join(cache, edition), { recursive: true });
  await writeFile(draft, content);
  await rename(draft, file);
  await (tidied ??= dropOldEditions());
}

/** A picture is drawn once and then lies on disk, its type on the first line, until the drawing code changes. */
export async function keptPicture(path: string) {
  const file = join(cache, edition, digest(path));
  const kept = await readFile(file).catch(() => undefined);
  if (kept) {
    const end = kept.indexOf('\n');
    return { type: kept.toString('utf8', 0, end), body: new Uint8Array(kept.subarray(end + 1)) };
  }
  // Loaded with the first picture that is missing: the icon set is large.
  const { drawPicture } = await import('./index');
  const picture = await drawPicture(path);
  // What can't be kept is drawn again in the next run.
  await keep(file, Buffer.concat([Buffer.from(`${picture.type}\n`), picture.body])).catch(() => {});
  return picture;
}
