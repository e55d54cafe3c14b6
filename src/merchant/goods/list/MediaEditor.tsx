import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { MediaField } from '@/shell/api/app/merchant';
import type { Id } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { Text } from '@/shell/text';
import { splitList } from '@/widgets/data/records';
import { ImageUploader } from '@/widgets/forms/ImageUploader';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { leaveSaved } from '@/widgets/navigation/leave';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { GreenButton } from '../form/GreenButton';
import { SingleVideo } from '../form/SingleVideo';

export const PosterUpload = ({ route }: ScreenProps<'PosterUpload'>) => (
  <MediaEditor id={route.params.id} field="imageList" label="海报图" max={10} />
);

export const GoodsDetail = ({ route }: ScreenProps<'GoodsDetail'>) => (
  <MediaEditor id={route.params.id} field="content" label="商品图片" max={20} />
);

export const ProductVideoUpload = ({ route }: ScreenProps<'ProductVideoUpload'>) => (
  <MediaEditor id={route.params.id} field="video" label="商品视频" />
);

interface Props {
  id: Id;
  field: MediaField;
  label: string;
  /** How many pictures it takes. */
  max?: number;
}

/** Changes one media field of a product, without the whole editor. */
function MediaEditor({ id, field, label, max }: Props) {
  const navigation = useNavigation();
  async function load() {
    const spu = await api.getSpu({ id });
    if (!spu?.id) return undefined;
    return field === 'video' ? [spu.video ?? ''] : splitList(spu[field]);
  }
  const { value: urls, change, ...state } = useLoad(load, [id]);
  const [save] = useSubmit(async () => {
    await api.editSpuField({ field, value: urls?.join(), spuId: id });
    leaveSaved(navigation, '修改成功');
  }, '');

  if (!urls) return <Pending {...state} />;
  return (
    <View style={CommonStyles.page}>
      <ScrollView>
        <Card style={styles.card}>
          <Text style={styles.label}>{label}</Text>
          {field === 'video' ? (
            <SingleVideo url={urls[0]} onChange={(url = '') => change(() => [url])} />
          ) : (
            <ImageUploader
              imageList={urls}
              max={max}
              size={98}
              onImageUpload={(added) => change((now = []) => [...now, ...added])}
              onDeleteImage={(index) => change((now = []) => now.filter((_, place) => place !== index))}
            />
          )}
        </Card>
      </ScrollView>
      <FooterBar>
        <GreenButton text="立即提交" onPress={save} />
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  // Each tile brings its own margin on the right and below.
  card: { marginBottom: 12, paddingRight: 6, paddingBottom: 6 },
  label: { marginBottom: 12, fontSize: 16, lineHeight: 22, fontWeight: '600' },
});
