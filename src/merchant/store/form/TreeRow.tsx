import { useState } from 'react';
import type { Id } from '@/shell/api/endpoint';
import { showToast } from '@/shell/dialogs';
import { ListRow } from '@/widgets/lists/ListRow';
import { PickerSheet } from '@/widgets/pickers/PickerSheet';
import { WheelPicker } from '@/widgets/pickers/WheelPicker';
import { UNCHOSEN } from './draft';
import { pathTo, shownPath, type TreeNode } from './trees';
import type { Trades } from './useTrades';

interface Props {
  title: string;
  source: Trades[keyof Trades];
  depth: number;
  /** The chosen node of the last level, and how the row names it. */
  value?: Id | null;
  text?: string | null;
  /** Said when the chosen branch ends before the last level. */
  refusal: string;
  onChange: (path: TreeNode[]) => void;
  last?: boolean;
}

/** A row that opens one wheel for each level of a tree. */
export function TreeRow({ title, source, depth, value, text, refusal, onChange, last }: Props) {
  const tree = source.value ?? [];
  const [open, setOpen] = useState(false);
  const [turned, setTurned] = useState<Id[]>([]);
  const path = shownPath(tree, turned);
  const columns = Array.from({ length: depth }, (_, level) => (level ? (path[level - 1]?.children ?? []) : tree));

  function start() {
    // Else the applicant could go on only by reopening the form, without what they have typed.
    if (source.failed) void source.reload();
    setTurned(pathTo(tree, value, depth).map((node) => node.value));
    setOpen(true);
  }
  function done() {
    setOpen(false);
    if (path.length === depth) onChange(path);
    else showToast({ title: refusal, icon: 'fail' });
  }
  return (
    <>
      <ListRow title={title} extra={text || UNCHOSEN} last={last} onPress={start} />
      <PickerSheet visible={open} title={title} close={() => setOpen(false)} onDone={done}>
        <WheelPicker columns={columns} value={path.map((node) => node.value)} onChange={setTurned} />
      </PickerSheet>
    </>
  );
}
