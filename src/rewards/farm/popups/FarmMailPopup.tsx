import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import { Text } from '@/shell/text';
import { Card } from '@/widgets/Card';
import { usePagedList } from '@/widgets/hooks';
import { PagedList } from '@/widgets/PagedList';
import { FarmSheet, type PanelProps } from './FarmSheet';

export const FarmMailPopup = ({ type, ...panel }: PanelProps & { type: number }) => (
  <FarmSheet {...panel} header="mailDesc.png" headerHeight={55}>
    <Mails type={type} />
  </FarmSheet>
);

function Mails({ type }: { type: number }) {
  const { list } = usePagedList(api.getMailBoxPage, { query: { type } });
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
  content: { marginTop: 4, lineHeight: 18, color: '#666' },
});
