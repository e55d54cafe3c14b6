import defaultAvatar from '@/asset/img/app/default-avatar.jpeg';
import { Image } from '@/platform/Image';
import { pickCropped } from '@/platform/pictures';
import { api } from '@/shell/api';
import { palette } from '@/shell/palette';
import { loadUser } from '@/shell/session';
import { useStore } from '@/shell/store';
import { uploadFile } from '@/shell/upload';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';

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
      <Image
        source={avatar ? { uri: avatar } : defaultAvatar}
        style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: palette.bgContent }}
      />
    </PlainTouchable>
  );
}
