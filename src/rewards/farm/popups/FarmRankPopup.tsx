import { FlatList, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { FarmTypeEnum } from '@/widgets/enums/farm';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { FarmPopupStyles } from '@/widgets/styles/FarmPopupStyles';
import { avatarOf, farmPicture } from '../pictures';
import { FarmSheet, type PanelProps } from './FarmSheet';

export const FarmRankPopup = ({ type, ...panel }: PanelProps & { type: number }) => (
  <FarmSheet {...panel} header="decoration.png" headerHeight={55}>
    <Ranking ranch={type === FarmTypeEnum.COW} />
  </FarmSheet>
);

function Ranking({ ranch }: { ranch: boolean }) {
  const { value, ...state } = useLoad(() => (ranch ? api.getCowRank() : api.getTreeRank()), [ranch]);
  if (!value?.length) return <Pending {...state} />;
  return (
    <FlatList
      style={styles.list}
      data={value}
      renderItem={({ item, index }) => (
        <View style={FarmPopupStyles.rankItem}>
          <View style={styles.place}>
            {index < 3 ? (
              <Image
                source={farmPicture(`rank${index + 1}.png`)}
                style={styles.medal}
                aria-label={`第${index + 1}名`}
              />
            ) : (
              <Text style={styles.number}>{index + 1}</Text>
            )}
          </View>
          <Image
            source={avatarOf(item.userAvatar)}
            style={[FarmPopupStyles.avatar, { borderColor: item.isLive ? '#fe163d' : colors.inverse }]}
          />
          <View style={styles.words}>
            <Text style={styles.name} numberOfLines={1}>
              {item.userNickname}
            </Text>
            <Text style={styles.value}>
              {ranch ? `牛奶值  ${item.historyMilk ?? 0}kg` : `成长值  ${item.growth ?? 0}kg`}
            </Text>
          </View>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, backgroundColor: colors.surface },
  place: { width: 50, marginRight: 8, alignItems: 'center' },
  medal: { width: 48, height: 53 },
  number: { fontSize: 18, fontWeight: 'bold', color: palette.info },
  words: { flex: 1, gap: 4 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  value: { lineHeight: 16, color: palette.info },
});
