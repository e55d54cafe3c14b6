import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { PageQuery } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { FarmSheet, type PanelProps } from './FarmSheet';

interface MailProps {
  type: number;
  /** The server counts mails as read once it has listed them. */
  onRead?: () => void;
}

export const FarmMailPopup = ({ type, onRead, ...panel }: PanelProps & MailProps) => (
  <FarmSheet {...panel} header="mailDesc.png" headerHeight={55}>
    <Mails type={type} onRead={onRead} />
  </FarmSheet>
);

function Mails({ type, onRead }: MailProps) {
  const { list } = usePagedList(async (page: PageQuery) => {
    const mails = await api.getMailBoxPage({ ...page, type });
    onRead?.();
    return mails;
  });
  return (
    <PagedList
      {...list}
      paddingBottom={0}
      renderItem={({ item }) => (
        <Card>
          <Text style={styles.title}>{item.name}</Text>
          <Text style={styles.content}>{item.description}</Text>
        </Card>
      )}
    />
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  content: { marginTop: 4, lineHeight: 18, color: colors.textSecondary },
});
