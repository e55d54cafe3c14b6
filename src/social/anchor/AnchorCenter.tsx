import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { Text } from '@/shell/text';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { LightStatusBar } from '../live/LightStatusBar';

const QUIET = '#919192';
const periods = ['今日', '前七天', '前三十天'].map((title, key) => ({ key, title }));
const figures = [['收获禾币'], ['观众人数'], ['新增粉丝'], ['开播时长', '分钟']];
const tools = ['粉丝群', '我的观众', '红包', '福袋', '商品橱窗', '直播设置', '签约申请', '更多功能'];
const DATES = '11月23日-12月26日';
const promotions = [
  {
    header: '活动专区',
    more: '更多活动',
    picture: 'anchor-events',
    title: 'KIVO年度嘉年华',
    period: `活动时间：${DATES}`,
  },
  {
    header: '商学院',
    more: '更多课程',
    picture: 'anchor-school',
    title: '年度嘉年华开播攻略',
    period: `直播时间：${DATES}`,
  },
];

/** A fixed page: the server has no figures for it yet, and its tools lead nowhere. */
export function AnchorCenter() {
  const [period, setPeriod] = useState(0);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <LightStatusBar />
      <Card tight style={styles.card}>
        <View style={styles.head}>
          <View style={styles.wide}>
            <TopTabStrip
              scrollEnabled
              tabs={periods}
              index={period}
              onIndexChange={setPeriod}
              focusedColor={colors.inverse}
              disFocusedColor={QUIET}
            />
          </View>
          <More text="数据中心" />
        </View>
        <View style={styles.grid}>
          {figures.map(([label, unit]) => (
            <View key={label} style={styles.cell}>
              <Text style={styles.quiet}>{label}</Text>
              <Text style={styles.figure}>0{!!unit && <Text style={styles.quiet}>{unit}</Text>}</Text>
            </View>
          ))}
        </View>
      </Card>
      <Card tight style={[styles.card, styles.grid]}>
        {tools.map((label, index) => (
          <View key={label} style={styles.cell}>
            <Image source={art(`anchor-tool${index + 1}`)} style={styles.icon} />
            <Text style={styles.quiet}>{label}</Text>
          </View>
        ))}
      </Card>
      {promotions.map(({ header, more, picture, title, period: dates }) => (
        <Card key={header} style={[styles.card, styles.promotion]}>
          <View style={styles.head}>
            <Text style={[styles.header, styles.wide]}>{header}</Text>
            <More text={more} />
          </View>
          <Image source={art(picture)} style={styles.picture} />
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.quiet}>{dates}</Text>
        </Card>
      ))}
    </ScrollView>
  );
}

function More({ text }: { text: string }) {
  return (
    <>
      <Text style={styles.quiet}>{text}</Text>
      <Icon icon={caretRightIcon} size={12} color={QUIET} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#141515' },
  content: { paddingBottom: 24 },
  card: { backgroundColor: '#1e1f20' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  wide: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 16, rowGap: 16 },
  cell: { width: '25%', alignItems: 'center', gap: 8 },
  quiet: { fontWeight: '400', color: QUIET },
  figure: { fontSize: 20, fontWeight: '600', color: colors.inverse },
  icon: { width: 40, height: 40 },
  promotion: { gap: 8 },
  header: { fontSize: 16, fontWeight: '600', color: colors.inverse },
  picture: { height: 80, marginVertical: 4, borderRadius: 6 },
  title: { fontSize: 14, color: colors.inverse },
});
