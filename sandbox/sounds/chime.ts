import { waveFile } from './wave';

const scale = [523, 587, 659, 784, 880, 1047];

/** A short sound file of three bell strokes; its number chooses the tune. */
export const chime = (number: number) =>
  waveFile(1.5, (time) => {
    let level = 0;
    for (const stroke of [0, 1, 2]) {
      const age = time - stroke * 0.18;
      const pitch = scale[(number + stroke * 2) % scale.length]!;
      if (age > 0) level += Math.sin(2 * Math.PI * pitch * age) * Math.exp(-5 * age);
    }
    return level * 0.18;
  });
