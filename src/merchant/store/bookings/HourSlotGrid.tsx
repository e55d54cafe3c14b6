import { useState } from 'react';
import { passes } from '@/widgets/data/validation';
import { HourGrid } from '@/widgets/pickers/HourGrid';
import { TextPrompt } from '@/widgets/popups/TextPrompt';
import type { Slot } from './schedule';

interface Props {
  slots: Slot[];
  /** A confirmed hour closes all others. */
  single: boolean;
  onChange: (slots: Slot[]) => void;
}

/** The hours that can be booked. A tap on one asks for its head count. */
export function HourSlotGrid({ slots, single, onChange }: Props) {
  const [asked, setAsked] = useState<Slot>();
  const close = () => setAsked(undefined);

  function change(patch: Partial<Slot>, others?: Partial<Slot>) {
    close();
    if (asked) onChange(slots.map((slot) => ({ ...slot, ...(slot.h === asked.h ? patch : others) })));
  }
  function confirm(text: string) {
    if (!passes([/^\d+(\.\d+)?$/.test(text), '请输入数字'])) return;
    change({ chosen: true, c: parseInt(text, 10) }, single ? { chosen: false } : undefined);
  }
  const tiles = slots.map(({ h, c, chosen }) => ({
    hour: h,
    label: `${String(h).padStart(2, '0')}:00`,
    note: chosen ? `人数:${c}人` : undefined,
    chosen,
  }));
  return (
    <>
      <HourGrid filled tiles={tiles} onPress={(hour) => setAsked(slots.find(({ h }) => h === hour))} />
      <TextPrompt
        visible={!!asked}
        close={close}
        title="预约人数设置"
        label="预约人数设置"
        placeholder="请输入预约人数"
        keyboardType="numeric"
        value={String(asked?.c ?? 0)}
        other={{ text: '关闭当前时段', onPress: () => change({ chosen: false }) }}
        button="确认"
        onSubmit={confirm}
      />
    </>
  );
}
