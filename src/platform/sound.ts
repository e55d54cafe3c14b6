import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

export interface Sound {
  /** Whether the sound could be loaded. */
  ready: Promise<boolean>;
  /** Goes on where it was paused; after the end it begins again. */
  play(): void;
  pause(): void;
  /** Pauses and goes back to the beginning. */
  stop(): void;
  release(): void;
  /** Runs each time the sound has played to its end. */
  onEnd?: () => void;
}

export function createSound(url: string): Sound {
  // Voice messages are heard with the phone's ringer off, too.
  setAudioModeAsync({ playsInSilentMode: true }).catch(() => undefined);
  const player = createAudioPlayer(url);
  let ended = false;
  const ready = new Promise<boolean>((resolve) => {
    const late = setTimeout(() => resolve(false), 15_000);
    player.addListener('playbackStatusUpdate', ({ isLoaded, didJustFinish, error }) => {
      if (isLoaded || error) {
        clearTimeout(late);
        resolve(!error);
      }
      if (didJustFinish && !ended) {
        ended = true;
        sound.onEnd?.();
      }
    });
  });
  const sound: Sound = {
    ready,
    play() {
      if (ended) player.seekTo(0);
      ended = false;
      player.play();
    },
    pause: () => player.pause(),
    stop() {
      player.pause();
      player.seekTo(0);
    },
    release() {
      // Removing only makes the package forget the player, which would play on.
      player.pause();
      player.remove();
      player.release();
    },
  };
  return sound;
}
