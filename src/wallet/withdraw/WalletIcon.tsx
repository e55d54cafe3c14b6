import { Image } from '@/platform/Image';
import { art } from '@/shell/config';

export const WalletIcon = ({ name, size }: { name: string; size: number }) => (
  <Image source={art(name)} style={{ width: size, height: size }} />
);
