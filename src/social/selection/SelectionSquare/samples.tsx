import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { art, picture } from '@/shell/config';
import { Text } from '@/shell/text';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Gradient } from '@/widgets/layout/Gradient';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

export function Menu() {
  return (
    <View style={styles.row}>
      {['商家榜单', '爆款推荐', '新品专区', '商家清仓', '免单专区'].map((label, index) => (
        <View key={label} style={styles.item}>
          <View style={styles.disc}>
            <Image source={art(`square-menu${index + 1}`)} style={styles.icon} />
          </View>
          <Text>{label}</Text>
        </View>
      ))}
    </View>
  );
}

const features = [
  { title: '秒杀专区', words: '新人开单神器', color: '#FFA42A', ground: '#FFF1DD', name: 'square-flash' },
  { title: '品牌专区', words: '大牌好物应有尽有', color: '#D878F5', ground: '#F8E9FF', name: 'square-brand' },
];

export function Features() {
  return (
    <View style={styles.row}>
      {features.map(({ title, words, color, ground, name }) => (
        <Gradient key={title} down colors={[ground, '#FCFCFC']} style={styles.feature}>
          <View style={styles.head}>
            <Text style={styles.title}>{title}</Text>
            <Image source={art(name)} style={styles.mark} />
          </View>
          <Text style={{ color }}>{words}</Text>
          <View style={styles.samples}>
            <Image source={art(`${name}1`)} style={styles.sample} />
            <Image source={art(`${name}2`)} style={styles.sample} />
          </View>
        </Gradient>
      ))}
    </View>
  );
}

export function BottomBar() {
  return (
    <FooterBar line padding={10}>
      <View style={styles.item}>
        <Image source={{ uri: picture('2022-01-18/xuanpin.png') }} style={styles.icon} />
        <Text style={styles.current}>选品</Text>
      </View>
      <View style={styles.item}>
        <Image source={{ uri: picture('2022-01-18/mine.png') }} style={styles.icon} />
        <Text>我的</Text>
      </View>
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginTop: 16, marginHorizontal: 12 },
  item: { flex: 1, alignItems: 'center', gap: 6 },
  disc: { ...CommonStyles.center, width: 45, height: 45, borderRadius: 23, backgroundColor: '#F7F7F7' },
  icon: { width: 25, height: 25 },
  feature: { flex: 1, height: 130, padding: 10, borderRadius: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { fontSize: 14, fontWeight: '600' },
  mark: { width: 16, height: 16 },
  samples: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 'auto' },
  sample: { width: 63, height: 63, borderRadius: 4 },
  current: { color: '#ff494a' },
});
