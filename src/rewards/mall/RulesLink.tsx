import { StyleSheet } from 'react-native';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';

export const RulesLink = ({ articleId }: { articleId: number }) => (
  <PlainTouchable style={styles.link} onPress={() => NavigationService.navigate('Article', { id: articleId })}>
    <Text style={styles.text}>规则</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  link: { height: 40, paddingHorizontal: 14, justifyContent: 'center' },
  text: { fontSize: 14 },
});
