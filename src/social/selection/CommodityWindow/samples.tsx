import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';

export function Task() {
  return (
    <View style={styles.row}>
      <Image source={art('window-task')} style={styles.task} />
      <View style={styles.texts}>
        <Text style={[styles.name, styles.bold]}>《禾悦农场》手游公测</Text>
        <Text style={styles.quiet}>现金奖励</Text>
      </View>
      <View style={styles.right}>
        <Text style={styles.quiet}>最高收益</Text>
        <Text style={styles.amount}>¥5000</Text>
      </View>
    </View>
  );
}

const leaders = [
  { name: '丰收姐的果园', heat: 98652, color: '#ff5862' },
  { name: '海边的阿琳', heat: 87310, color: '#ffa367' },
  { name: '老陈说茶', heat: 76048, color: '#909090' },
];

export function Ranking() {
  return leaders.map(({ name, heat, color }, index) => (
    <View key={name} style={styles.row}>
      <Text style={[styles.rank, { color }]}>{index + 1}</Text>
      <View style={styles.crowned}>
        <Image source={art(`window-crown${index + 1}`)} style={styles.crown} />
        <Image source={art(`window-leader${index + 1}`)} style={styles.avatar} />
      </View>
      <Text style={[styles.name, styles.texts]} numberOfLines={1}>
        {name}
      </Text>
      <Text style={styles.quiet}>带货热度值：{heat}</Text>
    </View>
  ));
}

const lessons = [
  { icon: 'window-school', title: 'KIVO电商学习中心', note: '海量精选课程' },
  { icon: 'window-rules', title: '规则中心', note: '平台规则学习' },
];

export function Lessons() {
  return lessons.map(({ icon, title, note }) => (
    <View key={title} style={styles.row}>
      <Image source={art(icon)} style={styles.icon} />
      <Text style={[styles.name, styles.texts]}>{title}</Text>
      <Text style={styles.quiet}>{note}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 36 },
  texts: { flex: 1, gap: 4 },
  right: { alignItems: 'flex-end', gap: 4 },
  name: { fontSize: 14 },
  bold: { fontWeight: 'bold' },
  quiet: { color: palette.info },
  amount: { fontSize: 16, fontWeight: 'bold', color: palette.primaryText },
  task: { width: 56, height: 56, borderRadius: 10 },
  rank: { width: 16, fontSize: 18, fontWeight: 'bold', textAlign: 'center' },
  crowned: { alignItems: 'center' },
  crown: { width: 16, height: 16, marginBottom: -4 },
  avatar: { width: 36, height: 36, borderRadius: 18 },
  icon: { width: 24, height: 24 },
});
