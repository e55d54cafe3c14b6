export const RATE = 16_000;

/** A WAV file with one channel of 16 bits. `level` is asked for each moment in turn, and returns from -1 to 1. */
export function waveFile(seconds: number, level: (time: number) => number): Uint8Array<ArrayBuffer> {
  const samples = Math.round(RATE * seconds);
  const wave = Buffer.alloc(44 + samples * 2);
  wave.write('RIFF', 0);
  wave.writeUInt32LE(wave.length - 8, 4);
  wave.write('WAVEfmt ', 8);
  wave.writeUInt32LE(16, 16);
  wave.writeUInt16LE(1, 20);
  wave.writeUInt16LE(1, 22);
  wave.writeUInt32LE(RATE, 24);
  wave.writeUInt32LE(RATE * 2, 28);
  wave.writeUInt16LE(2, 32);
  wave.writeUInt16LE(16, 34);
  wave.write('data', 36);
  wave.writeUInt32LE(samples * 2, 40);
  for (let at = 0; at < samples; at++)
    wave.writeInt16LE(Math.round(Math.max(-1, Math.min(1, level(at / RATE))) * 32_767), 44 + at * 2);
  return new Uint8Array(wave);
}
