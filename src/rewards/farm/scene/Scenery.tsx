import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle } from 'react-native';
import { Image } from '@/platform/Image';
import { Waiting } from '@/shell/navigation/Waiting';
import { farmFile, farmPicture, fetchPicture } from '../pictures';

interface Props {
  background: string;
  backgroundStyle?: ImageStyle;
  /** URLs of what the scene shows. */
  pictures: string[];
  /** The scene doesn't know yet all that it will show. */
  waiting?: boolean;
  children: ReactNode;
}

/** A picture that takes longer than this doesn't keep the player from the game. */
const PATIENCE = 5000;

/** Fills the screen with a landscape. It appears as a whole, when its pictures are there. */
export function Scenery({ background, backgroundStyle, pictures, waiting = false, children }: Props) {
  const [ready, setReady] = useState(false);
  const wanted = [farmFile(background), ...pictures].join('\n');
  useEffect(() => {
    if (ready) return;
    let current = true;
    const show = () => current && !waiting && setReady(true);
    void Promise.all(wanted.split('\n').map(fetchPicture)).then(show);
    const late = setTimeout(show, PATIENCE);
    return () => {
      current = false;
      clearTimeout(late);
    };
  }, [wanted, waiting, ready]);

  return (
    <View style={styles.scene}>
      {ready ? (
        <>
          <Image source={farmPicture(background)} style={[styles.background, backgroundStyle]} />
          {children}
        </>
      ) : (
        <Waiting />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden', backgroundColor: '#D5F0FF' },
  background: { position: 'absolute', width: '100%', height: '100%' },
});
