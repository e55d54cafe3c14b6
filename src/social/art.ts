import { picture } from '@/shell/config';

/** One of the platform's small pictures, as an `Image` takes it. */
export const art = (name: string) => ({ uri: picture(`resource/kivo/${name}.png`) });
