import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { MineStatistics } from '@/shell/api/app/user';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { AllIdentityTypeMap, UserLevelList } from '@/widgets/enums';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { OwnAvatar } from '../OwnAvatar';
import { IdentitySheet } from './IdentitySheet';

const { navigate } = NavigationService;

/** The signed-in user, with the links to their profile and lists. */
export function User({ statistics }: { statistics: MineStatistics }) {
  const { detail, isShop, isClerk } = useStore((state) => state.user);
  const [choosing, setChoosing] = useState(false);
  const { superior, mineStatisticsVO } = statistics;
  const identity = detail.currentIdentity ?? null;
  const role = identity === null ? UserLevelList[detail.level ?? 0] : AllIdentityTypeMap[identity];
  return (
    <View style={styles.user}>
      <View style={styles.who}>
        <OwnAvatar size={60} />
        <View style={styles.names}>
          <View style={styles.row}>
            <PlainTouchable style={styles.touch} onPress={() => navigate('Nickname')}>
              <Text style={styles.nickname} numberOfLines={1}>
                {detail.nickname}
              </Text>
            </PlainTouchable>
            <View style={styles.superior}>
              {superior && (
                <PlainTouchable style={styles.touch} onPress={() => navigate('Card', { userId: superior.id })}>
                  <Text style={styles.quiet} numberOfLines={1}>
                    推荐人：{superior.nickname}
                  </Text>
                </PlainTouchable>
              )}
            </View>
            <PlainTouchable style={[styles.touch, styles.home]} onPress={() => navigate('HomePage')}>
              <Text style={styles.quiet}>个人主页</Text>
              <Icon icon={caretRightIcon} size={12} color={palette.info} />
            </PlainTouchable>
          </View>
          <View style={[styles.row, styles.roles]}>
            {identity !== null && <Text style={[styles.quiet, styles.whole]}>当前身份： </Text>}
            <Text style={[styles.chip, styles.level]}>{role}</Text>
            {isShop && <Text style={styles.chip}>店主</Text>}
            {isClerk && <Text style={styles.chip}>店员</Text>}
            <PlainTouchable style={styles.touch} onPress={() => setChoosing(true)}>
              <Text style={styles.switch}>切换身份</Text>
            </PlainTouchable>
          </View>
        </View>
      </View>
      <View style={[styles.row, styles.counters]}>
        <PlainTouchable style={styles.touch} onPress={() => navigate('Collection')}>
          <Text>收藏：{mineStatisticsVO?.collection ?? 0}</Text>
        </PlainTouchable>
        <PlainTouchable style={styles.touch} onPress={() => navigate('Track')}>
          <Text>足迹：{mineStatisticsVO?.tracks ?? 0}</Text>
        </PlainTouchable>
        <PlainTouchable style={styles.touch} onPress={() => navigate('ShopCollectList')}>
          <Text style={styles.chip}>关注店铺</Text>
        </PlainTouchable>
        <PlainTouchable style={[styles.touch, styles.invite]} onPress={() => navigate('Invite')}>
          <View style={styles.code}>
            <Image source={art('qrcode-icon')} style={styles.codeIcon} />
            <Text style={styles.codeText}>直推码</Text>
          </View>
        </PlainTouchable>
      </View>
      <IdentitySheet visible={choosing} close={() => setChoosing(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  user: { paddingHorizontal: 16, paddingTop: 8 },
  who: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  touch: { height: 40, justifyContent: 'center' },
  nickname: { maxWidth: 90, fontSize: 16, fontWeight: '600' },
  superior: { flex: 1 },
  quiet: { color: palette.info },
  home: { flexDirection: 'row', alignItems: 'center' },
  roles: { gap: 4 },
  // Browsers would else break a text to make it fit.
  whole: { flexShrink: 0 },
  chip: {
    flexShrink: 0,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 10,
    color: palette.primaryText,
    backgroundColor: colors.surface,
  },
  level: { color: colors.inverse, backgroundColor: palette.primary },
  switch: { marginLeft: 4, color: palette.primaryText },
  counters: { gap: 16 },
  invite: { marginLeft: 'auto' },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: colors.surface,
  },
  codeIcon: { width: 14, height: 14 },
  codeText: { color: palette.primaryText },
});
