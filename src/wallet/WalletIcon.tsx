import { Image } from '@/platform/Image';
import { picture } from '@/shell/config';

export const WalletIcon = ({ name, size }: { name: string; size: number }) => (
  <Image source={{ uri: picture(`resource/kivo/${name}.png`) }} style={{ width: size, height: size }} />
);
