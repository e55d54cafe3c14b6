import type { Sound } from './sound';

export function createSound(url: string): Sound {
  const audio = new Audio(url);
  audio.preload = 'auto';
  const sound: Sound = {
    ready: new Promise((resolve) => {
      // Some browsers load no more than this before the user's first tap.
      audio.addEventListener('loadedmetadata', () => resolve(true));
      audio.addEventListener('error', () => resolve(false));
      setTimeout(resolve, 15_000, false);
    }),
    // A browser refuses sound before the user's first tap: the sound then simply stays paused.
    play: () => void audio.play().catch(() => undefined),
    pause: () => audio.pause(),
    stop() {
      audio.pause();
      audio.currentTime = 0;
    },
    release() {
      audio.pause();
      audio.removeAttribute('src');
    },
  };
  audio.addEventListener('ended', () => sound.onEnd?.());
  return sound;
}
