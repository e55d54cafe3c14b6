import { createSound } from '@/platform/sound';
import { farmFile } from '../pictures';

/** Plays a sound of the games once, as soon as it is loaded. The result ends it early. */
export function playSound(name: string) {
  const sound = createSound(farmFile(name));
  let over = false;
  function end() {
    if (!over) sound.release();
    over = true;
  }
  sound.onEnd = end;
  void sound.ready.then((loaded) => {
    if (over) return;
    if (loaded) return sound.play();
    console.warn(`${name} could not be loaded`);
    end();
  });
  return end;
}
