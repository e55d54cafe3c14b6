import { useLayoutEffect, useRef, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useModal } from '@/platform/modal';

// Sheets are drawn in the app's own tree, not in native windows: so dialogs and toasts always lie above them.
interface Entry {
  key: number;
  content: ReactNode;
  modal: boolean;
}
let layers: readonly Entry[] = [];
let lastKey = 0;
const listeners = new Set<() => void>();

function set(next: readonly Entry[]) {
  layers = next;
  for (const listener of listeners) listener();
}

interface Props {
  /** While it is, keys and screen readers reach nothing below. */
  modal?: boolean;
  children: ReactNode;
}

/** Draws its children above all screens, for as long as it is mounted. */
export function Overlay({ modal = false, children }: Props) {
  const key = useRef(0);
  // Before the page is painted: what is typed into a sheet must not lag behind.
  useLayoutEffect(() => {
    key.current ||= ++lastKey;
    const own = { key: key.current, content: children, modal };
    const known = layers.some((layer) => layer.key === own.key);
    set(known ? layers.map((layer) => (layer.key === own.key ? own : layer)) : [...layers, own]);
  }, [modal, children]);
  useLayoutEffect(() => () => set(layers.filter((layer) => layer.key !== key.current)), []);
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
  return shown.map(({ key, ...layer }) => <Layer key={key} {...layer} />);
}

function Layer({ modal, content }: Omit<Entry, 'key'>) {
  const box = useModal(modal);
  return (
    <View style={styles.layer}>
      <View ref={box} style={styles.box}>
        {content}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Written inline, browsers would not understand 'box-none', and the layer would swallow all taps.
  layer: { ...StyleSheet.absoluteFill, zIndex: 5, pointerEvents: 'box-none' },
  box: { flex: 1, pointerEvents: 'box-none' },
});
