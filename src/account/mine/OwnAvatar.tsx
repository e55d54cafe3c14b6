import { pickCropped } from '@/platform/pictures';
import { api } from '@/shell/api';
import { loadUser } from '@/shell/session';
import { useStore } from '@/shell/store';
import { uploadFile } from '@/shell/upload';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import { Avatar } from '@/widgets/media/Avatar';

async function change() {
  const file = await pickCropped(750, 750);
  const avatar = file && (await uploadFile({ ...file, name: 'avatar.png' }));
  if (!avatar) return;
  await api.updateAvatar({ avatar });
  await loadUser();
}

/** The signed-in user's picture; a tap changes it. */
export function OwnAvatar({ size }: { size: number }) {
  const avatar = useStore((state) => state.user.detail.avatar);
  const [changeAvatar] = useSubmit(change);
  return (
    <PlainTouchable aria-label="更换头像" onPress={changeAvatar}>
      <Avatar uri={avatar} size={size} orDefault />
    </PlainTouchable>
  );
}
