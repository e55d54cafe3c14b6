import { useRef, useState, type ReactNode } from 'react';
import { ActivityIndicator, View, type GestureResponderEvent, type RefreshControlProps } from 'react-native';
import { Text } from '@/shell/text';

const PULL = 40;

/** React Native Web's own control does nothing. Its lists render inside the element given as refreshControl. */
export function RefreshControl({
  refreshing,
  onRefresh,
  style,
  title,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const box = useRef<View>(null);
  const from = useRef<number | null>(null);
  const [pull, setPull] = useState(0);
  const y = (event: GestureResponderEvent) => event.nativeEvent.touches[0]?.pageY ?? 0;

  const release = () => {
    if (pull >= PULL) onRefresh?.();
    from.current = null;
    setPull(0);
  };
  return (
    <View
      ref={box}
      style={style}
      onTouchStart={(event) => {
        const list = (box.current as unknown as HTMLElement).lastElementChild;
        from.current = list && list.scrollTop <= 0 ? y(event) : null;
      }}
      onTouchMove={(event) => {
        if (from.current !== null) setPull(Math.max(0, Math.min(60, (y(event) - from.current) / 2)));
      }}
      onTouchEnd={release}
      onTouchCancel={release}
    >
      <View
        style={{
          height: refreshing ? PULL : pull,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          gap: 8,
          overflow: 'hidden',
        }}
      >
        {(refreshing || pull > 0) && <ActivityIndicator size="small" color="rgb(255, 176, 0)" />}
        {pull > 0 && !!title && <Text>{title}</Text>}
      </View>
      {children}
    </View>
  );
}
