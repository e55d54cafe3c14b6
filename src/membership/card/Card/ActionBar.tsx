import { StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import { dialPhone } from '@/platform/phone';
import { shareMiniProgram } from '@/platform/wechat';
import type { BusinessCard } from '@/shell/api/app/user';
import type { Id } from '@/shell/api/endpoint';
import { art } from '@/shell/config';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { contactUser } from '@/widgets/navigation/contact';
import { copyContact, numberOf } from './contact';

interface Props {
  card: BusinessCard;
  /** The card's owner. */
  userId: Id;
  isOther: boolean;
  onCode: () => void;
}

export function ActionBar({ card, userId, isOther, onCode }: Props) {
  const { nickname, serviceName, tenantId, avatar } = card;
  const inviteCode = useStore((state) => state.user.detail.inviteCode);
  const [call] = useSubmit(() => dialPhone(numberOf(card)));
  const [forward] = useSubmit(() =>
    shareMiniProgram({
      title: `${nickname ?? ''}分享名片给您`,
      path: `pages/mine/card?userId=${card.userId ?? userId}${inviteCode ? `&inviteCode=${inviteCode}` : ''}`,
      thumbImageUrl: avatar,
    }),
  );
  const [chat] = useSubmit(() => contactUser(userId, { nickname, serviceName, tenantId, avatar }));
  return (
    <Card style={styles.bar}>
      <Action label="拨打电话" icon="card_makecall_icon%402x" onPress={call} />
      <Action label="转发名片" icon="card_forward_card%402x" onPress={forward} />
      {!!card.wechat && <Action label="添加微信" icon="card_addwechat_icon%402x" onPress={onCode} />}
      <Action label="保存电话" icon="card_phonebook_icon%402x" onPress={() => copyContact(card)} />
      {isOther && <Action label="发私信" icon="message-card" onPress={chat} />}
    </Card>
  );
}

function Action({ label, icon, onPress }: { label: string; icon: string; onPress: () => void }) {
  return (
    <PlainTouchable style={styles.action} onPress={onPress}>
      <Image source={art(icon)} style={styles.icon} />
      <Text>{label}</Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginBottom: 24, paddingHorizontal: 4, borderRadius: 14 },
  action: { flex: 1, alignItems: 'center', gap: 8 },
  icon: { width: 30, height: 30 },
});
