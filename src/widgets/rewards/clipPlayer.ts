import { createSound, type Sound } from '@/platform/sound';
import { isWebUrl } from '@/platform/webUrl';

type Url = string | null | undefined;

/** Plays a list of clips round and round, one at a time. The next clip is loaded even while it is paused. */
export function createClipPlayer() {
  let urls: Url[] = [];
  let index = 0;
  let playing = false;
  let clip: { sound: Sound; loaded: boolean } | undefined;
  /** Entries in a row that had nothing to play; after a whole round of them the player rests. */
  let misses = 0;
  let resting = false;

  function drop() {
    clip?.sound.release();
    clip = undefined;
  }

  function next() {
    drop();
    index++;
    void load();
  }

  function skip() {
    resting = ++misses >= urls.length;
    next();
  }

  async function load() {
    if (clip || resting || !urls.length) return;
    if (index >= urls.length) index = 0;
    const url = urls[index];
    if (!url || !isWebUrl(url)) return skip();
    const own = (clip = { sound: createSound(url), loaded: false as boolean });
    const loaded = await own.sound.ready;
    if (clip !== own) return;
    if (!loaded) return skip();
    misses = 0;
    own.loaded = true;
    own.sound.onEnd = () => clip === own && next();
    if (playing) own.sound.play();
  }

  return {
    /** The clip under way goes on to its end, unless nothing is left to play. */
    setClips(list: Url[]) {
      urls = list;
      if (!list.length) drop();
      void load();
    },
    play() {
      playing = true;
      if (clip?.loaded) clip.sound.play();
    },
    pause() {
      playing = false;
      clip?.sound.pause();
    },
    /** The clip will start over. */
    rewind() {
      if (clip?.loaded) clip.sound.stop();
    },
    /** Gives a resting player another round. */
    wake() {
      misses = 0;
      resting = false;
      void load();
    },
    release: drop,
  };
}
