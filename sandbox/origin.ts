import { config } from '@/shell/config';

let origin: string = config.url;

/** Replies name files by absolute URLs, which lead back to where this server was last called. */
export const calledAt = (url: string) => void (origin = new URL(url).origin);

export const pictureUrl = (path: string) => `${origin}/pictures/${path}`;
export const videoUrl = (name: string) => `${origin}/videos/${name}.mp4`;
export const soundUrl = (number: number) => `${origin}/sounds/${number}.wav`;
export const pageUrl = (name: string) => `${origin}/${name}.html`;
export const uploadUrl = (name: string) => `${origin}/uploads/${name}`;
