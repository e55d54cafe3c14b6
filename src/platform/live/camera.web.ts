const stop = (tracks: MediaStreamTrack[]) => tracks.forEach((track) => track.stop());

/** No tracks when the user refuses, or the machine has no such device. */
async function tracksOf(constraints: MediaStreamConstraints): Promise<MediaStreamTrack[]> {
  try {
    return (await navigator.mediaDevices.getUserMedia(constraints)).getTracks();
  } catch {
    return [];
  }
}

/** A broadcaster's own picture and sound. `stream` stays the same while its tracks come and go. */
export function openCamera() {
  const stream = new MediaStream();
  let closed = false;
  let front = true;

  async function add(constraints: MediaStreamConstraints) {
    const tracks = closed ? [] : await tracksOf(constraints);
    if (closed) stop(tracks);
    else for (const track of tracks) stream.addTrack(track);
    return closed ? undefined : tracks[0];
  }
  const addPicture = () => add({ video: { facingMode: front ? 'user' : 'environment' } });

  let filling: Promise<unknown> = Promise.resolve();
  /** Asks for what is missing, each by itself: a refused microphone leaves the picture. */
  const fill = () =>
    (filling = filling.then(() =>
      Promise.all([stream.getVideoTracks()[0] ?? addPicture(), stream.getAudioTracks()[0] ?? add({ audio: true })]),
    ));
  void fill();

  return {
    stream,
    fill,
    /** Returns the video track of the other camera, if there is one. */
    async turn() {
      const devices = await navigator.mediaDevices?.enumerateDevices();
      const [old] = stream.getVideoTracks();
      if (!old || devices.filter(({ kind }) => kind === 'videoinput').length < 2) return undefined;
      // Phones run only one camera at a time.
      old.stop();
      stream.removeTrack(old);
      front = !front;
      return addPicture();
    },
    close() {
      closed = true;
      stop(stream.getTracks());
    },
  };
}
