import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { palette } from '@/shell/palette';
import { AppActions, dispatch } from '@/shell/store';
import { BannerSceneEnum, FlashSaleSceneEnum } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { PagedList } from '@/widgets/PagedList';
import { Consent } from './Consent';
import { HomeFeed } from './HomeFeed';
import { HomeSkeleton } from './HomeSkeleton';
import { LaunchAd } from './LaunchAd';
import { SearchBar } from './SearchBar';
import { useLaunch } from './useLaunch';

async function loadHome() {
  const info = await api.getHomeInfo();
  dispatch(AppActions.updateHotSearchList(info.hotSearch ?? ''));
  return info;
}

/** What the app opens with: the advertisement when it is a new one, the question for consent, the shop. */
export function Start() {
  const home = useLoad(loadHome, []);
  const flashSale = useLoad(() => api.getFlashSaleActivity({ scene: FlashSaleSceneEnum.HOME }), []);
  const ads = home.value?.bannerList?.filter(({ scene }) => scene === BannerSceneEnum.APP_AD) ?? [];
  const { stage, settle, asking, answer } = useLaunch(home.loading ? undefined : ads);

  return (
    <View style={styles.page}>
      {/* Behind the advertisement the shop gets ready. */}
      <View style={styles.page} aria-hidden={stage !== 'settled'}>
        {home.value ? (
          <HomeFeed info={home.value} flashSale={flashSale.value} renew={async () => home.set(await loadHome())} />
        ) : home.loading ? (
          <HomeSkeleton />
        ) : (
          <PagedList
            header={<SearchBar />}
            emptyText="下拉刷新"
            onRefresh={() => {
              void home.reload();
              void flashSale.reload();
            }}
          />
        )}
      </View>
      {stage !== 'settled' && <LaunchAd ads={stage === 'advertising' ? ads : []} settle={settle} />}
      <Consent visible={asking} answer={answer} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: palette.bgColor } });
