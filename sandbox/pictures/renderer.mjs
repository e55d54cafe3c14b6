// A thread of `render.ts`. Plain JavaScript: threads start without the loader that reads TypeScript.
import { parentPort } from 'node:worker_threads';
import { Resvg } from '@resvg/resvg-js';

parentPort.on('message', ({ svg, options }) => {
  try {
    const image = new Resvg(svg, options).render();
    parentPort.postMessage({ png: image.asPng(), pixels: image.pixels, width: image.width, height: image.height });
  } catch (error) {
    parentPort.postMessage(new Error(error.message));
  }
});
