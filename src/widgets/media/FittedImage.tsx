import { useEffect, useEffectEvent, useState } from 'react';
import { Image } from '@/platform/Image';

interface Props {
  uri: string;
  width: number;
  onHeight?: (height: number) => void;
}

/** A picture as high as its own proportions ask for; 0 high until they are known. */
export function FittedImage({ uri, width, onHeight }: Props) {
  const [size, setSize] = useState({ uri, ratio: 0 });
  const height = size.uri === uri ? width * size.ratio : 0;
  const tell = useEffectEvent((known: number) => onHeight?.(known));

  useEffect(() => {
    let current = true;
    Image.getSize(
      uri,
      (natural, high) => current && setSize({ uri, ratio: natural ? high / natural : 0 }),
      // It stays without height: a missing picture leaves no hole in the page.
      () => undefined,
    );
    return () => {
      current = false;
    };
  }, [uri]);
  useEffect(() => {
    if (height) tell(height);
  }, [height]);
  return <Image source={{ uri }} style={{ width, height }} />;
}
