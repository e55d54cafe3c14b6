import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import type { LiveEngine } from '@/platform/live/engine';
import { LiveView } from '@/platform/live/LiveView';

interface Props {
  engine?: LiveEngine;
  uids: number[];
  onPress?: () => void;
}

/** The broadcasters' pictures side by side, each as large as the window. */
export function RemoteViews({ engine, uids, onPress }: Props) {
  const { width } = useWindowDimensions();
  if (!engine || !uids.length) return null;
  return (
    <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false} style={StyleSheet.absoluteFill}>
      {uids.map((uid) => (
        <Pressable
          key={uid}
          style={{ width, height: '100%' }}
          {...(onPress ? { onPress, role: 'button', 'aria-label': '调换画面' } : { disabled: true })}
        >
          <LiveView engine={engine} uid={uid} style={StyleSheet.absoluteFill} />
        </Pressable>
      ))}
    </ScrollView>
  );
}
