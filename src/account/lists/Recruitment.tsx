import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { art, config } from '@/shell/config';
import { showAlert } from '@/shell/dialogs';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const apply = () => showAlert('投递简历', `请将简历发送至邮箱${config.recruitmentMail}`);

/** The platform's open jobs. */
export function Recruitment() {
  const { list } = usePagedList(api.getJobPage);
  return (
    <PagedList
      {...list}
      wrapStyle={CommonStyles.page}
      paddingBottom={0}
      header={<Image source={art('recruitment')} style={styles.head} />}
      renderItem={({ item }) => (
        <Card style={styles.card}>
          <Image source={{ uri: item.mainImage }} style={styles.picture} />
          <View style={styles.texts}>
            <Text style={styles.title} numberOfLines={2}>
              {item.title}
            </Text>
            <View style={styles.line}>
              <Text style={styles.salary} numberOfLines={1}>
                薪资:<Text style={styles.amount}>{item.salary}</Text>
              </Text>
              <PlainTouchable style={styles.touch} onPress={apply}>
                <Text style={styles.apply}>申请投递简历</Text>
              </PlainTouchable>
            </View>
          </View>
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  head: { width: 160, height: 123, marginTop: 16, alignSelf: 'center' },
  card: { flexDirection: 'row', gap: 12, padding: 12 },
  picture: { width: 80, height: 90, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  salary: { flex: 1, fontSize: 12, color: palette.textLight },
  amount: { fontSize: 14, fontWeight: 'bold', color: palette.primaryText },
  touch: { height: 40, justifyContent: 'center' },
  apply: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 14,
    overflow: 'hidden',
    color: colors.inverse,
    backgroundColor: palette.primaryText,
  },
});
