import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { splitList } from '@/widgets/data';
import { useLoad } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { Card } from '@/widgets/layout/Card';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** The pictures of the user's application. */
export function Certification() {
  const { value: apply, failed, reload } = useLoad(() => api.getShopApply(), []);
  const { open, previewer } = usePreviewer();
  const photos = splitList(apply?.environmentImage);

  const paper = (label: string, uri?: string | null, height?: number) => (
    <Frame label={label} uri={uri} height={height} onPress={(shown) => open([shown])} />
  );
  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.content}>
      {failed && <RetryLine onPress={reload} />}
      <Card style={styles.card}>
        <Text style={styles.title}>1.公司照片</Text>
        {photos.map((uri, index) => (
          <Frame key={`${index} ${uri}`} label={`公司照片${index + 1}`} uri={uri} onPress={() => open(photos, index)} />
        ))}
      </Card>
      <Card style={styles.card}>
        <Text style={styles.title}>2.法人身份证</Text>
        {paper('身份证背面照', apply?.idCardBack)}
        {paper('身份证正面照', apply?.idCardPositive)}
      </Card>
      <Card style={styles.card}>
        <Text style={styles.title}>3.营业执照</Text>
        {paper('营业执照', apply?.licenseImage, 400)}
      </Card>
      {previewer}
    </ScrollView>
  );
}

interface FrameProps {
  label: string;
  uri?: string | null;
  height?: number;
  onPress: (uri: string) => void;
}

function Frame({ label, uri, height = 200, onPress }: FrameProps) {
  const look = [styles.frame, { height }];
  if (!uri) return <View style={look} />;
  return (
    <PlainTouchable aria-label={`查看${label}`} onPress={() => onPress(uri)}>
      <Image source={{ uri }} resizeMode="stretch" style={look} />
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  card: { gap: 12 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  frame: { width: '100%', borderRadius: 10, backgroundColor: palette.bgColor },
});
