import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/platform/Image';
import type { TenantInfo } from '@/shell/api/app/product';
import type { StoreDetail } from '@/shell/api/app/store';
import { colors } from '@/shell/colors';
import { picture } from '@/shell/config';
import { humanizedNum } from '@/shell/format';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { caretLeftIcon } from '@/widgets/icons/caret-left';
import { Icon } from '@/widgets/icons/Icon';
import { Gradient } from '@/widgets/layout/Gradient';
import { Avatar } from '@/widgets/media/Avatar';

interface Props {
  detail: StoreDetail;
  tenant: TenantInfo;
  search: Pick<ComponentProps<typeof SearchBox>, 'value' | 'onChange' | 'onSubmit'>;
  onFollow: () => void;
}

export function StoreHeader({ detail, tenant, search, onFollow }: Props) {
  const { top } = useSafeAreaInsets();
  const stars = Math.floor(Number(tenant.star) || 0);
  const figures = [
    `服务： ${tenant.serviceStar ?? ''}`,
    `物流：${tenant.environmentStar ?? ''}`,
    `品质：${tenant.valueStar ?? ''}`,
    `粉丝数：${humanizedNum(detail.fansCount)}`,
  ];
  return (
    <View style={styles.ground}>
      {!!tenant.imageUrl && <Image source={{ uri: tenant.imageUrl }} style={styles.picture} />}
      <Gradient down colors={['#ffffff33', '#000000']} style={[styles.header, { paddingTop: top }]}>
        <View style={styles.row}>
          <PlainTouchable style={styles.back} aria-label="返回" onPress={NavigationService.goBack}>
            <Icon icon={caretLeftIcon} size={22} color={colors.inverse} />
          </PlainTouchable>
          <SearchBox light placeholder="搜索商品" {...search} style={styles.search} />
        </View>
        <View style={styles.about}>
          <View style={styles.row}>
            <PlainTouchable
              style={styles.store}
              onPress={() => NavigationService.navigate('StoreIntroduce', { tenantId: tenant.id })}
            >
              <Avatar uri={tenant.avatar} size={42} style={styles.avatar} />
              <View style={styles.names}>
                <Text style={styles.name} numberOfLines={1}>
                  {tenant.tenantNickname}
                </Text>
                <View style={styles.score} aria-label={`综合评分${stars}星`}>
                  <Text style={styles.scoreText}>综合评分</Text>
                  {[0, 1, 2, 3, 4].map((place) => (
                    <Image
                      key={place}
                      source={{ uri: picture(`resource/${place < stars ? 'redStar' : 'star'}.png`) }}
                      style={styles.star}
                    />
                  ))}
                </View>
              </View>
            </PlainTouchable>
            <PillButton
              size="small"
              color={colors.inverse}
              text={detail.hasFollowed ? '已关注' : '+ 关注'}
              onPress={onFollow}
            />
          </View>
          <View style={styles.figures}>
            {figures.map((figure) => (
              <Text key={figure} style={styles.figure}>
                {figure}
              </Text>
            ))}
          </View>
          {!!detail.rankRemark && (
            <Text style={styles.rank} numberOfLines={1}>
              {detail.rankRemark}
            </Text>
          )}
        </View>
      </Gradient>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: '#666' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  header: { minHeight: 210, justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center' },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  search: { flex: 1, paddingLeft: 0, paddingRight: 16 },
  about: { padding: 16, gap: 8 },
  store: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 12 },
  avatar: { backgroundColor: '#fff' },
  names: { flex: 1, alignItems: 'flex-start', gap: 2 },
  name: { maxWidth: '100%', fontSize: 18, lineHeight: 24, fontWeight: '600', color: colors.inverse },
  score: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: '#ffffff33',
  },
  scoreText: { marginRight: 2, fontSize: 10, lineHeight: 16, color: colors.inverse },
  star: { width: 7, height: 7 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  figure: { lineHeight: 16, color: '#ffffffd9' },
  rank: { lineHeight: 16, color: '#FFA940' },
});
