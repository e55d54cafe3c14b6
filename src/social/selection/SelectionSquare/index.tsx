import { StyleSheet } from 'react-native';
import { Text } from '@/shell/text';
import { BannerSceneEnum, SpuTypeEnum } from '@/widgets/enums';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { Banners } from '@/widgets/goods/Banners';
import { CategoryStrip } from '@/widgets/goods/CategoryStrip';
import { useMall } from '@/widgets/goods/useMall';
import { Gradient } from '@/widgets/layout/Gradient';
import { PagedList } from '@/widgets/lists/PagedList';
import { Offer } from './Offer';
import { BottomBar, Features, Menu } from './samples';

/** Where the owner of a product window looks for goods to present. */
export function SelectionSquare() {
  const mall = useMall({ type: SpuTypeEnum.EXCHANGE, bannerScene: BannerSceneEnum.EXCHANGE });
  return (
    <>
      <PagedList
        {...mall.feed}
        paddingBottom={0}
        header={
          <>
            <Gradient down colors={['#f2f9ff', '#e6effc', '#f7edfd', '#fffefe']} style={styles.ground} />
            <SearchBox light placeholder="请搜索" {...mall.search} />
            <CategoryStrip quiet {...mall.categories} style={styles.strip} />
            <Banners banners={mall.banners} />
            <Menu />
            <Features />
            <Text role="heading" style={styles.title}>
              精选推荐
            </Text>
          </>
        }
        renderItem={({ item }) => <Offer {...item} />}
      />
      <BottomBar />
    </>
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: 200 },
  strip: { backgroundColor: 'transparent' },
  title: { marginTop: 16, marginHorizontal: 12, fontSize: 16, fontWeight: '600' },
});
