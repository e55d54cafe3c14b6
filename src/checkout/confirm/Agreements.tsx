import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { useSubmit } from '@/widgets/hooks';
import { ArticleSheet } from '@/widgets/popups/ArticleSheet';
import type { Checkout } from './useCheckout';

export function Agreements({ checkout }: { checkout: Checkout }) {
  const { agreements, isRead, toggleRead } = checkout;
  const [article, setArticle] = useState({ title: '', html: '' });
  const [visible, setVisible] = useState(false);
  const [read] = useSubmit(async ({ name, effect }: (typeof agreements)[number]) => {
    const { content } = await api.getEffectArticle({ effect });
    setArticle({ title: name, html: content ?? '' });
    setVisible(true);
  }, '');

  if (!agreements.length) return null;
  return (
    <View style={styles.list}>
      {agreements.map((agreement) => (
        <View key={agreement.effect} style={styles.row}>
          <RoundCheckBox aria-label={`同意《${agreement.name}》`} check={isRead} onPress={toggleRead} />
          <Text style={styles.text} onPress={toggleRead}>
            我已阅读并同意《
            <Text role="link" style={styles.link} onPress={() => read(agreement)}>
              {agreement.name}
            </Text>
            》
          </Text>
        </View>
      ))}
      <ArticleSheet {...article} visible={visible} close={() => setVisible(false)} place="center" />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: 12, marginHorizontal: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  text: { flex: 1, fontSize: 14, lineHeight: 40 },
  link: { fontSize: 14, color: palette.primary, textDecorationLine: 'underline' },
});
