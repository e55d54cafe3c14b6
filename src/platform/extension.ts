/** The album tells a file's kind by its extension: the letters and digits after the last point of the address's path. */
export const extensionOf = (url: string, kind: 'photo' | 'video'): string =>
  /\.([a-z\d]+)[^./]*$/i.exec(url.replace(/^https?:\/\/[^/]*|[?#].*/g, ''))?.[1] ?? (kind === 'photo' ? 'png' : 'mp4');
