import { useState } from 'react';
import { api } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { dispatch, store, UserActions, useStore } from '@/shell/store';
import { passes } from '@/widgets/data/validation';
import { FormPage } from '@/widgets/forms/FormPage';
import { OneFieldForm } from '@/widgets/forms/OneFieldForm';
import { useSubmit } from '@/widgets/hooks';
import { leave } from '@/widgets/navigation/leave';

export function Nickname({ navigation }: ScreenProps<'Nickname'>) {
  const held = useStore(({ user }) => user.detail.nickname ?? '');
  const [typed, setTyped] = useState<string>();
  const nickname = typed ?? held;
  const [submit] = useSubmit(async () => {
    if (!passes([nickname.trim().length >= 2, '请填写合适昵称'])) return;
    await api.updateUserNickname({ nickname });
    showToast({ title: '修改成功', icon: 'success' });
    dispatch(UserActions.updateUserDetail({ ...store.getState().user.detail, nickname }));
    leave(navigation);
  }, '');
  return (
    <FormPage>
      <OneFieldForm aria-label="昵称" value={nickname} onChange={setTyped} onSubmit={submit} />
    </FormPage>
  );
}
