import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { NewShopTypeEnum } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import type { ScannedOrder, ScannedSignUp } from './lookUp';
import { WriteOffPopup } from './WriteOffPopup';

export function OrderPopup({ hashId, info }: ScannedOrder) {
  const { userId } = info;
  const others = Math.max((Number(info.orderCount) || 0) - 1, 0);
  return (
    <WriteOffPopup
      title="商品核销信息确认"
      subject={info.shopName}
      used={!!info.verifyStatus}
      writeOff={() => api.verifyConfirmOrderSku({ hashId })}
    >
      <PictureRow uri={info.image} name={info.productName}>
        <PriceLabel price={info.price} color="#777777" /> x {info.count}
        {info.stockUnit}
      </PictureRow>
      <View style={styles.others}>
        <Text style={styles.light}>除此单之外，共消费{others}单，</Text>
        <PlainTouchable
          style={styles.link}
          onPress={() => NavigationService.replace('BusinessOrderList', { shopType: NewShopTypeEnum.BUSINESS, userId })}
        >
          <Text style={CommonStyles.primaryColor}>查看明细</Text>
          <Icon icon={caretRightIcon} size={12} color={palette.primary} />
        </PlainTouchable>
      </View>
    </WriteOffPopup>
  );
}

export function VenuePopup({ hashId, signUp, date }: ScannedSignUp) {
  const { id: meetingId = '', title, mainImage } = signUp.meeting ?? {};
  return (
    <WriteOffPopup
      title={title}
      used={!!signUp.verifyStatus}
      writeOff={() => api.verifyConfirmMeetUser({ hashId, meetingId })}
    >
      <Image source={{ uri: mainImage }} style={styles.venue} />
      <PictureRow uri={signUp.userAvatar} name={signUp.userNickname}>
        {date}
      </PictureRow>
    </WriteOffPopup>
  );
}

const PictureRow = ({ uri, name, children }: { uri?: string; name?: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Image source={{ uri }} style={styles.picture} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      <Text style={styles.light}>{children}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 65, height: 65, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, justifyContent: 'space-around' },
  name: { fontSize: 14, lineHeight: 20 },
  light: { fontSize: 12, lineHeight: 20, color: '#777777' },
  others: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: -16,
    borderTopWidth: 1,
    borderColor: palette.border,
  },
  link: { flexDirection: 'row', alignItems: 'center', height: 44 },
  venue: { width: '100%', height: 200, borderRadius: 6, backgroundColor: palette.bgContent },
});
