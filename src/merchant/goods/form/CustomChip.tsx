import { useState } from 'react';
import { colors } from '@/shell/colors';
import { showAlert } from '@/shell/dialogs';
import { TextPrompt } from '@/widgets/popups/TextPrompt';
import { Chip } from './Chips';

interface Props {
  /** Of the dialog. */
  title: string;
  offered: string[];
  /** Turns what is typed into what is kept. */
  clean?: (typed: string) => string;
  onAdd: (value: string) => void;
}

/** Ends a row of chips, and asks for a value of the merchant's own. */
export function CustomChip({ title, offered, clean, onAdd }: Props) {
  const [open, setOpen] = useState(false);
  function add(typed: string) {
    const value = clean?.(typed) ?? typed;
    if (offered.includes(value)) return showAlert('提示', '此选项已经存在，请不要重复添加');
    setOpen(false);
    onAdd(value);
  }
  return (
    <>
      <Chip text="自定义" sign="plus" onPress={() => setOpen(true)} />
      <TextPrompt
        visible={open}
        close={() => setOpen(false)}
        title={title}
        lines={2}
        color={colors.merchant}
        onSubmit={add}
      />
    </>
  );
}
