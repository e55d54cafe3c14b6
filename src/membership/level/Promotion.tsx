import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { RefreshControl } from '@/platform/RefreshControl';
import { api } from '@/shell/api';
import type { DirectPushStat } from '@/shell/api/app/user';
import { colors } from '@/shell/colors';
import { picture } from '@/shell/config';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { ifKnown } from '@/widgets/data/known';
import { rowsOf, sumOf } from '@/widgets/data/replies';
import { PromotionIconList, UserLevelEnum } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { Gradient } from '@/widgets/layout/Gradient';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { ColumnTable, type Column } from '@/widgets/lists/ColumnTable';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { levelName } from '../levels';

const PROGRESS = [palette.gradientStart2, palette.gradientEnd2] as const;

const columns: Column<DirectPushStat>[] = [
  {
    title: '身份',
    width: 50,
    render: ({ subordinateLevel }) => (
      <View style={styles.cell}>
        <LevelPicture level={subordinateLevel} width={15} height={15} />
        <Text numberOfLines={1}>{levelName(subordinateLevel)}</Text>
      </View>
    ),
  },
  { title: '直推人数', width: 50, render: ({ subordinateNumber }) => `${subordinateNumber ?? 0}人` },
];

/** The user's level and the next one of the operations centres, with the people whom the user has brought. */
export function Promotion() {
  const level = useStore((state) => state.user.detail.level ?? 0);
  const people = useLoad(() => api.getUserDirectPushNumberStatistics(), []);
  const { value, failed, reload } = people;
  const rows = rowsOf(value);
  return (
    <ScrollView style={CommonStyles.page} refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}>
      <Card style={styles.identities}>
        <Identity title="【当前身份】" level={level} />
        {level < UserLevelEnum.SHAREHOLDER_L4 && (
          <>
            {/* Decoration only: the server reports no progress towards the next level. */}
            <View style={styles.track}>
              <Gradient colors={PROGRESS} style={styles.fill} />
              <Gradient colors={PROGRESS} style={styles.dot} />
            </View>
            <Identity title="【晋级身份】" level={Math.max(level + 1, UserLevelEnum.SHAREHOLDER_L1)} />
          </>
        )}
      </Card>
      <Card tight style={styles.people}>
        <SectionTitle title={`直推总数：${ifKnown(people, sumOf(rows, 'subordinateNumber'))}人`} />
        {rows.length > 0 && <ColumnTable columns={columns} rows={rows} />}
        {failed && <RetryLine onPress={reload} />}
      </Card>
    </ScrollView>
  );
}

function Identity({ title, level }: { title: string; level: number }) {
  return (
    <View style={styles.identity}>
      <Text style={styles.caption}>{title}</Text>
      <View style={styles.level}>
        <LevelPicture level={level} width={64} height={56} />
        <Text style={styles.name}>{levelName(level)}</Text>
      </View>
    </View>
  );
}

function LevelPicture({ level, ...size }: { level: number; width: number; height: number }) {
  const path = PromotionIconList[level];
  return path ? <Image source={{ uri: picture(path) }} resizeMode="contain" style={size} /> : null;
}

const styles = StyleSheet.create({
  identities: { flexDirection: 'row', paddingHorizontal: 8, paddingVertical: 24 },
  identity: { flex: 1, alignItems: 'center', gap: 12 },
  caption: { color: palette.info },
  level: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  name: { fontSize: 16, fontWeight: '600' },
  track: {
    alignSelf: 'center',
    width: 120,
    height: 18,
    marginTop: 28,
    borderRadius: 9,
    backgroundColor: palette.bgContent,
  },
  fill: { width: '66%', height: 18, borderRadius: 9 },
  dot: {
    position: 'absolute',
    left: '61%',
    top: 0.5,
    width: 17,
    height: 17,
    borderWidth: 2,
    borderColor: colors.inverse,
    borderRadius: 9,
  },
  people: { marginBottom: 24, paddingVertical: 8 },
  cell: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
