import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { AnchorHome } from '@/shell/api/app/anchor';
import type { Id } from '@/shell/api/endpoint';
import { showToast } from '@/shell/dialogs';
import { PillButton } from '@/widgets/buttons/PillButton';
import { useSubmit } from '@/widgets/hooks';
import { contactUser } from '@/widgets/navigation/contact';

interface Props {
  userId: Id;
  profile: AnchorHome | null | undefined;
  onChange: (profile: AnchorHome) => void;
}

/** Both buttons wait for the profile: one call both follows and unfollows, and the chat needs a name. */
export function Actions({ userId, profile, onChange }: Props) {
  const followed = !!profile?.isAttention;
  const [follow] = useSubmit(async () => {
    await api.attentionAnchor({ anchorUserId: userId });
    const fansCount = Math.max(0, (Number(profile?.fansCount) || 0) + (followed ? -1 : 1));
    onChange({ ...profile, isAttention: !followed, fansCount });
    showToast({ title: followed ? '取关成功' : '关注成功', icon: 'success' });
  });
  const [write] = useSubmit(() =>
    contactUser(userId, { nickname: profile?.userNickname, avatar: profile?.userAvatar }),
  );

  const button = { size: 'large', style: styles.half, disabled: !profile } as const;
  return (
    <View style={styles.row}>
      <PillButton {...button} filled={!followed} text={followed ? '已关注' : '关注'} onPress={follow} />
      <PillButton {...button} text="发消息" onPress={write} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 8 },
  half: { flex: 1 },
});
