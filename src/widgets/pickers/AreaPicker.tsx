import { useEffect, useRef, useState, type ReactNode } from 'react';
import type { AreaOption } from '@/shell/api/app/common';
import type { Id } from '@/shell/api/endpoint';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { areaLabels, getAreas, ProvinceList } from '../data/areas';
import { reportUnlessTold } from '../hooks/reportUnlessTold';
import { PickerSheet } from './PickerSheet';
import { WheelPicker } from './WheelPicker';

interface Props {
  /** Codes from the province down; empty while nothing is chosen. */
  value: Id[];
  /** Down to the cities, or to their districts. */
  depth: 2 | 3;
  /** Called at every turn, first with fewer codes while the lower levels are still loading. */
  onChange: (codes: Id[], labels: string[]) => void;
  /** What opens the picker, such as a `ListRow` without `onPress`. */
  children: ReactNode;
}

/** Chooses an area. A turn lands on the first area of each level below it, and counts at once. */
export function AreaPicker({ value, depth, onChange, children }: Props) {
  const [open, setOpen] = useState(false);
  const [codes, setCodes] = useState<Id[]>([]);
  const cities = useAreas(2, codes[0]);
  const districts = useAreas(3, codes[1]);
  const latest = useRef(0);
  // The replies come later: by then the caller may have passed a new callback.
  const tell = useRef(onChange);
  useEffect(() => {
    tell.current = onChange;
  });

  async function show(next: Id[], chosen: boolean) {
    const turn = ++latest.current;
    setCodes(next);
    try {
      const labels = await areaLabels(next);
      if (turn !== latest.current) return;
      if (chosen) tell.current(next, labels);
      if (next.length === depth) return;
      const [first] = await getAreas(next.length + 1, next.at(-1)!);
      if (first && turn === latest.current) await show([...next, first.value], chosen);
    } catch (error) {
      reportUnlessTold(error);
    }
  }
  const start = () => {
    setOpen(true);
    void show(value.length ? value : [ProvinceList[0]!.value], false);
  };
  const turn = (shown: Id[]) => {
    const column = shown.findIndex((code, at) => String(code) !== String(codes[at]));
    if (column >= 0) void show(shown.slice(0, column + 1), true);
  };
  const done = () => {
    setOpen(false);
    if (codes.join() !== value.join()) void show(codes, true);
  };
  return (
    <>
      <PlainTouchable onPress={start}>{children}</PlainTouchable>
      <PickerSheet visible={open} title="选择地区" close={() => setOpen(false)} onDone={done} live>
        <WheelPicker columns={[ProvinceList, cities, districts].slice(0, depth)} value={codes} onChange={turn} />
      </PickerSheet>
    </>
  );
}

/** The sub-areas of an area; none while they load. */
function useAreas(level: number, pid: Id | undefined): AreaOption[] {
  const [loaded, setLoaded] = useState<{ pid: Id; areas: AreaOption[] }>();
  useEffect(() => {
    if (pid === undefined) return;
    let current = true;
    getAreas(level, pid).then(
      (areas) => current && setLoaded({ pid, areas }),
      () => undefined,
    );
    return () => {
      current = false;
    };
  }, [level, pid]);
  return loaded && loaded.pid === pid ? loaded.areas : [];
}
