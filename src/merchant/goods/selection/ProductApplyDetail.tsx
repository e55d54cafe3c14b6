import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { SelectionProduct } from '@/shell/api/app/selection';
import { confirmed } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { splitList } from '@/widgets/data';
import { passes } from '@/widgets/data/validation';
import { FormPage } from '@/widgets/forms/FormPage';
import { ImageUploader } from '@/widgets/forms/ImageUploader';
import { fieldTexts, InputCard } from '@/widgets/forms/InputCard';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { Pending } from '@/widgets/loading/Pending';
import { leave } from '@/widgets/navigation/leave';
import { SingleVideo } from '../form/SingleVideo';
import { blueButton, look } from './look';

const MOST_PICTURES = 20;
const MOST_CHARACTERS = 500;

const fields = [
  { name: 'title', label: '商品名称', placeholder: '请输入商品名称' },
  { name: 'stock', label: '库存数量', placeholder: '请输入库存数量', type: 'number' },
  { name: 'supplyPrice', label: '供货价', placeholder: '请输入供货价', type: 'digit' },
  { name: 'otherPlatformPrices', label: '其他平台价', placeholder: '请输入其他平台价', type: 'digit' },
] as const;

type Props = ScreenProps<'ProductApplyDetail'>;

/** One product offered for the selection, with all its details. Without `id`, a new one. */
export function ProductApplyDetail(props: Props) {
  const { id, selectionApplyId } = props.route.params ?? {};
  const { value, ...state } = useLoad<Partial<SelectionProduct> | null>(
    async () => (id ? api.getSelectionDetail({ id, selectionApplyId }) : {}),
    [id, selectionApplyId],
  );
  return value ? <ProductForm key={value.id} {...props} stored={value} /> : <Pending {...state} />;
}

function ProductForm({ stored, route, navigation }: Props & { stored: Partial<SelectionProduct> }) {
  const { selectionApplyId, update } = route.params ?? {};
  const [form, setForm] = useState(() => fieldTexts(fields, stored));
  const [pictures, setPictures] = useState(() => splitList(stored.imageList));
  const [video, setVideo] = useState(stored.video || undefined);
  const [description, setDescription] = useState(stored.description ?? '');

  const [save] = useSubmit(async () => {
    if (!passes([Object.values(form).every(Boolean), '当前项目不能为空'], [pictures.length, '请上传款类图片'])) return;
    const { id, remark } = stored;
    await api.editSelection({ ...form, id, remark, description, imageList: pictures.join(), selectionApplyId, video });
    await confirmed('提交成功', { showCancel: false });
    leave(navigation);
    // From a URL it would be a string.
    if (typeof update === 'function') update();
  }, '');

  return (
    <FormPage contentContainerStyle={look.page}>
      <InputCard fields={fields} form={form} onChange={setForm} />
      <Card style={styles.card}>
        <Text style={look.heading}>上传款类图片</Text>
        <ImageUploader
          imageList={pictures}
          max={MOST_PICTURES}
          size={68}
          onImageUpload={(urls) => setPictures((held) => [...held, ...urls])}
          onDeleteImage={(index) => setPictures((held) => held.filter((_, at) => at !== index))}
        />
      </Card>
      <Card style={styles.card}>
        <Text style={look.heading}>上传视频</Text>
        <SingleVideo url={video} onChange={setVideo} />
      </Card>
      <Card style={styles.card}>
        <Text style={look.heading}>商品详情（面料说明、尺寸说明）</Text>
        <TextInput
          multiline
          aria-label="商品详情"
          placeholder="添加商品详细说明"
          maxLength={MOST_CHARACTERS}
          style={styles.description}
          value={description}
          onChangeText={setDescription}
        />
        <Text style={styles.counter}>
          {description.length}/{MOST_CHARACTERS}
        </Text>
      </Card>
      <GradientButton {...blueButton} text="提交" style={look.button} onPress={save} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  // Tiles bring a margin of their own.
  card: { gap: 12, paddingBottom: 6 },
  description: { height: 110, padding: 0, fontSize: 16, lineHeight: 22, textAlignVertical: 'top' },
  counter: { marginBottom: 6, textAlign: 'right', color: palette.textLight },
});
