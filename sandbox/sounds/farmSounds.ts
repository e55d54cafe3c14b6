import { RATE, waveFile } from './wave';

const { PI, exp, min, random, sin } = Math;

/** From 0 at both ends of a sound to 1 within it. */
const fade = (time: number, length: number, rise: number, fall: number) => min(1, time / rise, (length - time) / fall);

/** A low voice that swells and sinks, while the mouth opens from "m" to "oo". */
function moo() {
  const length = 1.7;
  let turn = 0;
  return waveFile(length, (time) => {
    const part = time / length;
    const pitch = 98 + 48 * sin(PI * part ** 0.7) + 1.5 * sin(2 * PI * 6 * time);
    turn += (2 * PI * pitch) / RATE;
    const open = min(1, (part / 0.3) ** 2) * (1 - 0.5 * part ** 3);
    let level = 0;
    for (let overtone = 1; overtone <= 18; overtone++) {
      const near = (peak: number, width: number) => 1 / (1 + ((overtone * pitch - peak) / width) ** 2);
      const strength = 0.5 / overtone ** 1.5 + near(220 + 200 * open, 110) + 0.5 * open * near(650 + 250 * open, 130);
      level += strength * sin(overtone * turn + overtone ** 2);
    }
    return 0.16 * level * fade(time, length, 0.2, 0.45) * (1 + 0.15 * sin(turn / 2));
  });
}

/** A soft rush, and bubbles in it: each is a short tone that rises as it dies away. */
function watering() {
  const length = 6;
  let bubbles: { born: number; pitch: number; size: number }[] = [];
  let rush = 0;
  return waveFile(length, (time) => {
    if (random() < 70 / RATE) {
      bubbles = bubbles.filter(({ born }) => time - born < 0.1);
      bubbles.push({ born: time, pitch: 500 + 1600 * random() ** 2, size: random() });
    }
    rush += (random() * 2 - 1 - rush) * 0.45;
    let level = rush * 0.06;
    for (const { born, pitch, size } of bubbles) {
      const age = time - born;
      level += 0.22 * size * sin(2 * PI * pitch * age * (1 + 7 * age)) * exp(-75 * age);
    }
    return level * fade(time, length, 0.3, 0.8);
  });
}

/** By their names on the picture host. */
export const farmSounds = { 'cow.wav': moo, 'watering.wav': watering };
