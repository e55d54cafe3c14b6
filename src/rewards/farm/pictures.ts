import { Image } from '@/platform/Image';
import { picture } from '@/shell/config';

/** A picture or sound of the games, by its file's name. */
export const farmFile = (name: string) => picture(`resource/kivo/${name}`);

export const farmPicture = (name: string) => ({ uri: farmFile(name) });

/** Brings a picture into the cache. It is done also when the picture can't be had. */
export const fetchPicture = (uri: string) => new Promise((done) => void Image.getSize(uri, done, done));

export const avatarOf = (avatar?: string | null) => ({ uri: avatar || picture('resource/default-avatar') });

export const farmColors = {
  /** Of words on wood. */
  ink: '#8A4B16',
  wood: '#F3B765',
  cream: '#FFF9E8',
  leaf: '#4FAE45',
  /** Under white words in the scene. */
  shade: 'rgba(28, 66, 40, 0.5)',
};
