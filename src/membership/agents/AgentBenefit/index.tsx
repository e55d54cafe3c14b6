import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { art } from '@/shell/config';
import { priceFormat } from '@/shell/money';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ifKnown, isUnknown } from '@/widgets/data/known';
import { BusinessTypeEnum } from '@/widgets/enums';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { IncomeTrendBoxes } from '@/widgets/ledger/IncomeTrendBoxes';
import { IdentityCard } from './IdentityCard';
import { NoPartners, PartnerPreview } from './PartnerPreview';

const HEADER = 64;

const withdraw = () => NavigationService.navigate('Withdrawal', { businessType: BusinessTypeEnum.USER });

/** The home of a regional centre: its districts, their partners, and what they bring in. */
export function AgentBenefit({ navigation }: ScreenProps<'AgentBenefit'>) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const home = useLoad(() => api.getAreaHomeStatistics(), []);
  const { value, loading, failed, reload } = home;
  useRefreshFlag(reload);
  const statistics = value ?? {};
  const areas = statistics.userAgentLevelList ?? [];

  // The white title and arrow need a background of their own once the picture moves away.
  const [scrolled, setScrolled] = useState(false);
  useLayoutEffect(
    () => navigation.setOptions({ headerStyle: { backgroundColor: scrolled ? '#EF313F' : 'transparent' } }),
    [navigation, scrolled],
  );

  return (
    <ScrollView scrollEventThrottle={32} onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > 12)}>
      <View style={[styles.top, { minHeight: width / 1.3, paddingTop: top + HEADER }]}>
        <Image source={art('agent-benefit-bac')} resizeMode="stretch" style={styles.ground} />
        <IdentityCard statistics={statistics} source={home} />
      </View>
      {failed || isUnknown(home) ? (
        <NoPartners loading={loading} onRetry={reload} />
      ) : (
        // Keeps its tab through a reload, unless the districts have changed.
        <PartnerPreview key={areas.map(({ locationId }) => locationId).join()} areas={areas} />
      )}
      <View style={styles.income}>
        <SectionTitle title="业绩收入" link="去提现" onPress={withdraw} />
        <Text style={styles.balance}>
          可提现余额 <Text style={styles.amount}>¥{ifKnown(home, priceFormat(statistics.point))}</Text>
        </Text>
        <IncomeTrendBoxes trend={statistics.incomeTimeVO} unknown={isUnknown(home)} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  top: { marginBottom: 8, paddingBottom: 12 },
  ground: { position: 'absolute', top: 0, width: '100%', height: '100%', backgroundColor: palette.primary },
  income: { marginTop: 8, paddingHorizontal: 12, paddingBottom: 50 },
  balance: { marginBottom: 12, fontSize: 14, lineHeight: 28, color: palette.info },
  amount: { fontSize: 18, fontWeight: '600' },
});
