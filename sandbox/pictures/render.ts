import { once } from 'node:events';
import { createRequire } from 'node:module';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import type { ResvgRenderOptions } from '@resvg/resvg-js';

interface Rendered {
  png: Uint8Array<ArrayBuffer>;
  pixels: Uint8Array;
  width: number;
  height: number;
}

const script = createRequire(import.meta.url).resolve('./renderer.mjs');
let unstarted = Math.min(4, availableParallelism());
const idle: Worker[] = [];
const waiting: ((thread: Worker) => void)[] = [];

function freeThread() {
  if (idle.length) return idle.pop()!;
  if (!unstarted) return new Promise<Worker>((resolve) => waiting.push(resolve));
  unstarted--;
  return new Worker(script, { execArgv: [] });
}

/**
 * In threads of our own: the library's `renderAsync` leaves the encoding to the main thread and fills the pool that
 * also reads files, so replies and scripts would wait behind the pictures.
 */
export async function render(svg: string, options: ResvgRenderOptions): Promise<Rendered> {
  const thread = await freeThread();
  thread.ref();
  thread.postMessage({ svg, options: { font: { loadSystemFonts: false }, ...options } });
  const [result] = (await once(thread, 'message')) as [Rendered | Error];
  thread.unref();
  const next = waiting.shift();
  if (next) next(thread);
  else idle.push(thread);
  if ('png' in result) return result;
  throw result;
}
