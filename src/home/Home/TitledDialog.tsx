import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/shell/text';
import { Popup } from '@/widgets/popups/Popup';

interface Props {
  visible: boolean;
  title: string;
  content: ReactNode;
  footer: ReactNode;
}

/** A card over the page that only its footer closes. */
export function TitledDialog({ visible, title, content, footer }: Props) {
  return (
    <Popup visible={visible} place="center" style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {content}
      {footer}
    </Popup>
  );
}

const styles = StyleSheet.create({
  card: { width: '80%', borderRadius: 6 },
  title: { marginTop: 30, marginHorizontal: 20, fontSize: 18, fontWeight: '500', textAlign: 'center' },
});
