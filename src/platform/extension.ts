/** The album detects a file's type by its extension: the letters and digits after the last dot of the URL's path. */
export const extensionOf = (url: string, kind: 'photo' | 'video'): string =>
  /\.([a-z\d]+)[^./]*$/i.exec(url.replace(/^https?:\/\/[^/]*|[?#].*/g, ''))?.[1] ?? (kind === 'photo' ? 'png' : 'mp4');
