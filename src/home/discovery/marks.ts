import { picture } from '@/shell/config';

/** The `source` of one of the small pictures of the discovery screens. */
export const mark = (name: string) => ({ uri: picture(`resource/kivo/${name}.png`) });
