import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

interface Handlers {
  /** Up and down instead of sideways. */
  upright?: boolean;
  onStart?: () => void;
  /** How far the finger or mouse has gone since it came down. */
  onMove: (distance: number) => void;
  /** `speed` in points per millisecond. */
  onEnd: (distance: number, speed: number) => void;
}

/**
 * Follows a finger or the mouse along one axis; drags along the other stay with the page. Spread `drag` on the container,
 * its style included. While `dragging`, its children must take no pointer events: a browser would count the end as a
 * click.
 */
export function useDrag({ upright = false, onStart, onMove, onEnd }: Handlers) {
  const [along, aside] = upright ? (['pageY', 'pageX'] as const) : (['pageX', 'pageY'] as const);
  const [dragging, setDragging] = useState(false);
  const from = useRef({ x: 0, y: 0 });
  const last = useRef({ x: 0, time: 0, speed: 0 });

  const distance = ({ nativeEvent }: GestureResponderEvent) => nativeEvent[along] - from.current.x;
  const end = (event: GestureResponderEvent) => {
    setDragging(false);
    // A finger that has come to rest has no speed left.
    onEnd(distance(event), Date.now() - last.current.time > 80 ? 0 : last.current.speed);
  };
  const drag = {
    style: { touchAction: upright ? 'pan-x' : 'pan-y', userSelect: 'none' } as object,
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      from.current = { x: nativeEvent[along], y: nativeEvent[aside] };
      return false;
    },
    onMoveShouldSetResponder(event: GestureResponderEvent) {
      const across = Math.abs(distance(event));
      return across > 8 && across > Math.abs(event.nativeEvent[aside] - from.current.y);
    },
    onResponderGrant() {
      setDragging(true);
      onStart?.();
    },
    onResponderMove(event: GestureResponderEvent) {
      const [x, time] = [event.nativeEvent[along], Date.now()];
      const { x: before, time: since } = last.current;
      if (time > since) last.current = { x, time, speed: (x - before) / (time - since) };
      onMove(distance(event));
    },
    onResponderTerminationRequest: () => false,
    onResponderRelease: end,
    onResponderTerminate: end,
  };
  return { dragging, drag };
}
