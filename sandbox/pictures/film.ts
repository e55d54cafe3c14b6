import { createRequire } from 'node:module';
import { render } from './render';

/** A picture that moves in a loop. `frame` draws it at a point of the loop, from 0 to 1. */
export interface Film {
  width: number;
  height: number;
  ms: number;
  frame: (phase: number) => string;
}

type Palette = number[][];
/** What is used of a package that brings no types. */
const { GIFEncoder, quantize, applyPalette } = createRequire(import.meta.url)('gifenc') as {
  GIFEncoder(): {
    writeFrame(indexes: Uint8Array, width: number, height: number, options: object): void;
    finish(): void;
    bytes(): Uint8Array<ArrayBuffer>;
  };
  quantize(pixels: Uint8Array, colors: number, options: object): Palette;
  applyPalette(pixels: Uint8Array, palette: Palette, format: string): Uint8Array;
};

const FRAME_MS = 40;
const format = 'rgba4444';

/** A GIF with a transparent background, three pixels to a unit of the drawing. */
export async function gifOf({ width, height, ms, frame }: Film) {
  const gif = GIFEncoder();
  for (let time = 0; time < ms; time += FRAME_MS) {
    // Without smoothing: a GIF knows no pixel that is half clear.
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" shape-rendering="crispEdges">${frame(time / ms)}</svg>`;
    const image = await render(svg, { fitTo: { mode: 'zoom', value: 3 } });
    const pixels = new Uint8Array(image.pixels);
    const palette = quantize(pixels, 16, { format, oneBitAlpha: true });
    gif.writeFrame(applyPalette(pixels, palette, format), image.width, image.height, {
      palette,
      delay: FRAME_MS,
      transparent: true,
      transparentIndex: palette.findIndex(([, , , alpha]) => !alpha),
    });
  }
  gif.finish();
  return gif.bytes();
}
