import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { pickCropped } from '@/platform/pictures';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { uploadFile } from '@/shell/upload';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { AddTile, Attached } from '@/widgets/forms/attachments';
import { ImageUploader } from '@/widgets/forms/ImageUploader';
import { VideoField } from '@/widgets/forms/VideoField';
import { useSubmit } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import type { Form } from './useGoodsForm';

const SIZE = 60;

const Tile = ({ name }: { name: string }) => (
  <Image source={art(`upload-${name}`)} style={[styles.picture, styles.tile]} />
);
const Missing = () => <Text style={styles.missing}>请至少上传1张图片</Text>;

/** The main picture and the video. */
export function Cover({ form: { draft, edit, flagged } }: { form: Form }) {
  const { mainImage } = draft;
  const { open, previewer } = usePreviewer();
  const [upload] = useSubmit(async () => {
    const file = await pickCropped(750, 750);
    const url = file && (await uploadFile({ uri: file.uri, name: 'avatar.png' }));
    if (url) edit({ mainImage: url });
  });
  return (
    <>
      <View style={styles.row}>
        {mainImage ? (
          <Attached size={SIZE} label="删除主图" onDelete={() => edit({ mainImage: '' })}>
            <PlainTouchable aria-label="查看主图" onPress={() => open([mainImage])}>
              <Image source={{ uri: mainImage }} style={styles.picture} />
            </PlainTouchable>
          </Attached>
        ) : (
          <AddTile size={SIZE} label="添加主图" onPress={upload}>
            <Tile name="image" />
          </AddTile>
        )}
        <VideoField url={draft.video} size={SIZE} onChange={(video = '') => edit({ video })}>
          <Tile name="video" />
        </VideoField>
      </View>
      {flagged('mainImage') && !mainImage && <Missing />}
      {previewer}
    </>
  );
}

interface PicturesProps {
  form: Form;
  field: 'imageList' | 'content';
  tile: string;
  label: string;
}

export function Pictures({ form: { draft, edit, flagged }, field, tile, label }: PicturesProps) {
  const change = (to: (urls: string[]) => string[]) => edit((now) => ({ [field]: to(now[field]) }));
  return (
    <View role="group" aria-label={label}>
      <Text style={styles.caption}>{label}</Text>
      <ImageUploader
        imageList={draft[field]}
        max={20}
        size={SIZE}
        onImageUpload={(added) => change((urls) => [...urls, ...added])}
        onDeleteImage={(index) => change((urls) => urls.filter((_, place) => place !== index))}
      >
        <Tile name={tile} />
      </ImageUploader>
      {flagged(field) && !draft[field].length && <Missing />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 4 },
  picture: { width: SIZE, height: SIZE, borderRadius: 6, backgroundColor: palette.bgColor },
  tile: { marginRight: 10, marginBottom: 10 },
  caption: { marginVertical: 8, color: colors.textHint },
  missing: { marginBottom: 12, color: colors.invalid },
});
