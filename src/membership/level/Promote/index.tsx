import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { api } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { parseTime } from '@/widgets/data';
import { Regional } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { levelOn, TeamLevelTabs, type LevelLine } from '../../levels';
import { PrivilegeCard, TextCard } from '../LevelCards';
import { equity, privilegesOf, rules } from '../privileges';
import { LevelCard, PromoteLevelBar } from './LevelCard';
import { LineCards, UserLine } from './Top';

const lines = {
  [Regional.VIP]: { name: '会员', goods: 'memberSpu', until: 'memberExpireTime' },
  [Regional.PARTNER]: { name: '合伙人', goods: 'partnerSpu', until: 'partnerExpireTime' },
} as const;

/** How long before its end a line can be renewed. */
const RENEWAL = 15 * 86_400_000;
const isOnOffer = (until: string | undefined) => (parseTime(until)?.getTime() ?? 0) - Date.now() <= RENEWAL;

/** Where the user stands on the member line and on the partner line, and the way to their packages. */
export function Promote() {
  const { bottom } = useSafeAreaInsets();
  const user = useStore((state) => state.user.detail);
  const [line, setLine] = useState<LevelLine>(Regional.VIP);
  const home = useLoad(() => api.getHomeInfo(), []);
  // The page may stay open under the checkout: the dates come from the store, which a purchase updates.
  const { memberExpireTime, partnerExpireTime } = user.identity ?? {};
  const { value: identity } = useLoad(
    async () => (user.id ? api.getUserIdentity() : null),
    [user.id, memberExpireTime, partnerExpireTime],
  );

  const { name, goods, until } = lines[line];
  const level = levelOn(line, user.identity);
  const date = identity?.[until]?.slice(0, 10);

  function goToDetail() {
    const spuId = home.value?.[goods]?.id;
    if (spuId) NavigationService.navigate('ProductDetail', { spuId });
    else if (!home.loading) showToast({ title: `${name}未设置商品`, icon: 'fail' });
  }

  return (
    <View style={CommonStyles.page}>
      <ScrollView contentContainerStyle={{ paddingBottom: 76 + bottom }}>
        <UserLine user={user} />
        <LineCards line={line} onChange={setLine} />
        <LevelCard level={user.level ?? 0} expiry={date && `${name}有效期至：${date}`}>
          <PromoteLevelBar list={TeamLevelTabs[line]} active={level} />
        </LevelCard>
        {level > 0 && <PrivilegeCard privileges={privilegesOf(level)} />}
        <TextCard title="晋升规则" lines={rules[line]?.[level]} />
        <TextCard title="身份权益" lines={equity[line]?.[level]} />
      </ScrollView>
      {isOnOffer(date) && (
        <GradientButton
          text={(level ? '续费' : '成为') + name}
          gradientStart={palette.gradientStart3}
          gradientEnd={palette.gradientEnd3}
          style={[styles.buy, { bottom: 16 + bottom }]}
          onPress={goToDetail}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buy: { position: 'absolute', left: 14, right: 14, height: 48, borderRadius: 24 },
});
