import { useEffect, useState } from 'react';
import { useSteady } from '@/widgets/hooks';
import { createLine, type Line, type LineListener } from './line';

/** A line for as long as the component lives. Back in front, the screen calls `connect`. */
export function useLine(listener: LineListener, { borrow = false } = {}): Line {
  const steady = useSteady({ ...listener });
  const [{ line, borrows }] = useState(() => ({ line: createLine(steady), borrows: borrow }));
  useEffect(() => {
    line.start(borrows);
    return line.end;
  }, [line, borrows]);
  return line;
}
