import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { Banner } from '@/shell/api/app/home';
import { palette } from '@/shell/palette';
import { AppActions, dispatch } from '@/shell/store';
import { TapShield } from '@/shell/TapShield';
import { BannerSceneEnum, FlashSaleSceneEnum } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { Consent } from './Consent';
import { HomeFeed } from './HomeFeed';
import { HomeSkeleton } from './HomeSkeleton';
import { LaunchAd } from './LaunchAd';
import { SearchBar } from './SearchBar';
import { useLaunch } from './useLaunch';

async function loadHome() {
  const info = await api.getHomeInfo();
  dispatch(AppActions.updateHotSearchList(info?.hotSearch ?? ''));
  return info;
}

/** What the app opens with. Without a network there is no advertisement, and a page that can be asked for again. */
export function Start() {
  const { cover, settle, decide, asking, answer } = useLaunch();
  const home = useLoad(async () => {
    let ads: Banner[] = [];
    try {
      const info = await loadHome();
      ads = info?.bannerList?.filter(({ scene }) => scene === BannerSceneEnum.APP_AD) ?? [];
      return info;
    } finally {
      await decide(ads);
    }
  }, []);
  const flashSale = useLoad(() => api.getFlashSaleActivity({ scene: FlashSaleSceneEnum.HOME }), []);

  return (
    <View style={styles.page}>
      {/* Behind the advertisement the shop gets ready. */}
      <View style={styles.page} aria-hidden={cover !== null}>
        {home.value ? (
          <HomeFeed info={home.value} flashSale={flashSale.value} renew={async () => home.set(await loadHome())} />
        ) : home.loading ? (
          <HomeSkeleton />
        ) : (
          <PagedList
            failed
            header={<SearchBar />}
            onRefresh={() => {
              void home.reload();
              void flashSale.reload();
            }}
          />
        )}
      </View>
      {cover ? <LaunchAd ads={cover} settle={settle} /> : <TapShield />}
      <Consent visible={asking} answer={answer} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.bgColor } });
