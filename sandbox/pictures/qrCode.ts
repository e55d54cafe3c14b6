import { toQR } from 'toqr';

const margin = 2;
const header = (side: number) =>
  [
    [0xff, 0xd8],
    [0xff, 0xdb, 0, 67, 0, ...Array<number>(64).fill(255)],
    [0xff, 0xc0, 0, 11, 8, side >> 8, side & 255, side >> 8, side & 255, 1, 1, 0x11, 0],
    // Brightness against the block before: the same "0", 4 steps "10", 8 steps "110".
    [0xff, 0xc4, 0, 22, 0x00, 1, 1, 1, ...Array<number>(13).fill(0), 0, 3, 4],
    // Inside of a block: nothing but its end, "0".
    [0xff, 0xc4, 0, 20, 0x10, 1, ...Array<number>(15).fill(0), 0],
    [0xff, 0xda, 0, 8, 1, 1, 0, 0, 63, 0],
  ].flat();

/**
 * A QR code as the base64 text of a JPEG, as the platform sends it. Every module is one JPEG block of 8 x 8 points in
 * one shade, so the file is written here directly.
 */
export function qrPicture(text: string): string {
  const modules = toQR(text);
  const size = Math.sqrt(modules.length);
  const blocks = size + 2 * margin;
  let bits = '';
  let before = 0;
  for (let y = -margin; y < size + margin; y++)
    for (let x = -margin; x < size + margin; x++) {
      const dark = x >= 0 && y >= 0 && x < size && y < size && modules[y * size + x];
      const shade = dark ? -4 : 4;
      if (!before) bits += '10' + '100';
      else if (shade === before) bits += '0';
      else bits += '110' + (dark ? '0111' : '1000');
      bits += '0';
      before = shade;
    }
  const data = bits.match(/.{1,8}/g)!.flatMap((byte) => {
    const value = parseInt(byte.padEnd(8, '1'), 2);
    return value === 255 ? [255, 0] : value;
  });
  return Buffer.from([...header(blocks * 8), ...data, 0xff, 0xd9]).toString('base64');
}
