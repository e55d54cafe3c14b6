import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { config } from '@/shell/config';
import { Text } from '@/shell/text';
import { ArticleSheet } from '../popups/ArticleSheet';
import { RoundCheckBox } from './RoundCheckBox';

interface Props {
  /** The words before the two titles. */
  lead: string;
  /** What the user agreement is called here. */
  serviceTitle: string;
  /** Of the tick. */
  color: string;
  agreed: boolean;
  toggle: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Asks for consent to the user agreement and the privacy policy, which open over the page. */
export function ConsentLine({ lead, serviceTitle, color, agreed, toggle, style }: Props) {
  const [article, setArticle] = useState<{ title: string; id: number }>({ title: '', id: config.serviceAgreement });
  const [open, setOpen] = useState(false);
  const link = (title: string, id: number) => (
    <Text
      role="link"
      style={styles.article}
      onPress={() => {
        setArticle({ title, id });
        setOpen(true);
      }}
    >
      {title}
    </Text>
  );
  return (
    <View style={[styles.row, style]}>
      <RoundCheckBox
        aria-label={`${lead}《${serviceTitle}》和《隐私政策》`}
        check={agreed}
        size={24}
        color={color}
        onPress={toggle}
      />
      <Text style={styles.text} onPress={toggle}>
        {lead}《{link(serviceTitle, config.serviceAgreement)}》和《{link('隐私政策', config.privacyAgreement)}》
      </Text>
      <ArticleSheet {...article} visible={open} close={() => setOpen(false)} place="center" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, paddingVertical: 10, fontSize: 14, lineHeight: 20 },
  article: { fontSize: 14, textDecorationLine: 'underline' },
});
