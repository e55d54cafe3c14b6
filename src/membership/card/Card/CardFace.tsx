import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { BusinessCard } from '@/shell/api/app/user';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { art, picture } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Avatar } from '@/widgets/media/Avatar';
import { copyContact, nameOf, numberOf } from './contact';

export function CardFace({ card, userId, onCode }: { card: BusinessCard; userId: Id; onCode: () => void }) {
  const number = numberOf(card);
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Avatar uri={card.avatar || picture('resource/default-avatar.jpeg')} size={50} />
        <View style={styles.names}>
          <Text style={styles.name} numberOfLines={1}>
            {nameOf(card)}
          </Text>
          <Text style={styles.signature} numberOfLines={1}>
            {card.description || '这个人很懒，还没写呢'}
          </Text>
        </View>
        {!!card.weChatQr && (
          <PlainTouchable aria-label="微信二维码" onPress={onCode}>
            <Image source={{ uri: card.weChatQr }} style={styles.code} />
          </PlainTouchable>
        )}
      </View>
      {!!number && (
        <View style={styles.rows}>
          <Row icon="card_phone_number_icon%402x" text={number} onPress={() => copyContact(card)} />
          <Row icon="card_mail_icon%402x" text={card.email} />
          <Row icon="card_company_icon%402x" text={card.address} />
          <Row icon="card_location_icon%402x" text={card.mergerName} />
          <Row
            icon="home-page-icon"
            text="个人主页"
            arrow
            onPress={() => NavigationService.navigate('HomePage', { userId })}
          />
        </View>
      )}
    </View>
  );
}

function Row({ icon, text, arrow, onPress }: { icon: string; text?: string; arrow?: boolean; onPress?: () => void }) {
  if (!text) return null;
  const Line = onPress ? PlainTouchable : View;
  return (
    <Line style={styles.row} onPress={onPress}>
      <Image source={art(icon)} style={styles.icon} />
      <Text style={styles.text}>{text}</Text>
      {arrow && <Icon icon={caretRightIcon} size={16} color={palette.info} />}
    </Line>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, paddingHorizontal: 16, borderRadius: 14, backgroundColor: colors.surface },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 92 },
  names: { flex: 1, gap: 4 },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  signature: { lineHeight: 18, color: palette.textLight },
  code: { width: 60, height: 60, borderRadius: 6 },
  rows: { paddingVertical: 8, borderTopWidth: 1, borderColor: palette.border },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 11 },
  icon: { width: 20, height: 20 },
  text: { flex: 1, minWidth: 0, fontSize: 16, lineHeight: 22 },
});
