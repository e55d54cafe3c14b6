import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeyboardAway } from '@/platform/keyboard';
import { useModal } from '@/platform/modal';
import { sharedState } from './sharedState';
import { useTapShield } from './TapShield';

// Sheets render in the app's own tree, not in native windows, so dialogs and toasts are always above them.
interface Entry {
  key: number;
  content: ReactNode;
  modal: boolean;
}
const layers = sharedState<readonly Entry[]>([]);
let lastKey = 0;

interface Props {
  /** Keeps the keyboard focus and screen readers from everything behind it. */
  modal?: boolean;
  children: ReactNode;
}

/** Renders its children above all screens, for as long as it is mounted. */
export function Overlay({ modal = false, children }: Props) {
  const key = useRef(0);
  // Here, before the children render: one of them may ask for the keyboard itself.
  useKeyboardAway(modal);
  // Before the page is painted: what is typed into a sheet must not lag behind.
  useLayoutEffect(() => {
    key.current ||= ++lastKey;
    const own = { key: key.current, content: children, modal };
    const shown = layers.get();
    const known = shown.some((layer) => layer.key === own.key);
    layers.set(known ? shown.map((layer) => (layer.key === own.key ? own : layer)) : [...shown, own]);
  }, [modal, children]);
  useLayoutEffect(() => () => layers.set(layers.get().filter((layer) => layer.key !== key.current)), []);
  return null;
}

export function OverlayHost() {
  return layers.use().map(({ key, ...layer }) => <Layer key={key} {...layer} />);
}

function Layer({ modal, content }: Omit<Entry, 'key'>) {
  const box = useModal(modal);
  useTapShield(modal);
  return (
    <View style={styles.layer}>
      <View ref={box} collapsable={false} style={styles.box}>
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
