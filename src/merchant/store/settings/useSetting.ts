import { useState } from 'react';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { passes, type Check } from '@/widgets/data/validation';
import { useSubmit } from '@/widgets/hooks';
import { leaveSaved } from '@/widgets/navigation/leave';

interface Setting {
  start?: string;
  check: (text: string) => Check;
  save: (text: string) => Promise<unknown>;
}

/** One text of the shop in its editor. Spread the result on a `OneFieldForm`. */
export function useSetting({ route, navigation }: ScreenProps<'ShopName' | 'BasicInformation'>, setting: Setting) {
  const { id } = route.params;
  // What was typed belongs to its shop: an open editor may be given another one.
  const [typed, setTyped] = useState<{ id: typeof id; text: string }>();
  const value = typed && typed.id === id ? typed.text : (setting.start ?? '');

  const [onSubmit] = useSubmit(async () => {
    if (!passes(setting.check(value))) return;
    await setting.save(value);
    showToast({ title: '修改成功', icon: 'success' });
    leaveSaved(navigation);
  }, '');
  return { value, onChange: (text: string) => setTyped({ id, text }), onSubmit };
}
