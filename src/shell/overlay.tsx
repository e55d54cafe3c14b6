import { useLayoutEffect, useRef, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

// Sheets are drawn in the app's own tree, not in native windows: so dialogs and toasts always lie above them.
let layers: readonly { key: number; content: ReactNode }[] = [];
let lastKey = 0;
const listeners = new Set<() => void>();

function put(key: number, content: ReactNode) {
  const known = layers.some((layer) => layer.key === key);
  if (content === null) layers = layers.filter((layer) => layer.key !== key);
  else if (known) layers = layers.map((layer) => (layer.key === key ? { key, content } : layer));
  else layers = [...layers, { key, content }];
  for (const listener of listeners) listener();
}

/** Draws its children above all screens, for as long as it is mounted. */
export function Overlay({ children }: { children: ReactNode }) {
  const key = useRef(0);
  // Before the page is painted: what is typed into a sheet must not lag behind.
  useLayoutEffect(() => {
    key.current ||= ++lastKey;
    put(key.current, children);
  }, [children]);
  useLayoutEffect(() => () => put(key.current, null), []);
  return null;
}

export function OverlayHost() {
  const shown = useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    () => layers,
    () => layers,
  );
  return shown.map(({ key, content }) => (
    <View key={key} style={styles.layer}>
      {content}
    </View>
  ));
}

const styles = StyleSheet.create({
  // Written inline, browsers would not understand 'box-none', and the layer would swallow all taps.
  layer: { ...StyleSheet.absoluteFill, zIndex: 5, pointerEvents: 'box-none' },
});
