import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { pickPictures } from '@/platform/pictures';
import { palette } from '@/shell/palette';
import { uploadFiles } from '@/shell/upload';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { usePreviewer } from '../hooks/usePreviewer';
import { useSubmit } from '../hooks/useSubmit';
import { AddTile, Attached } from './attachments';

interface Props {
  imageList?: string[];
  max?: number;
  size?: number;
  /** Called with the URLs of one upload. */
  onImageUpload: (urls: string[]) => void;
  onDeleteImage: (index: number) => void;
  /** An add tile of the caller's own. */
  children?: ReactNode;
}

/** The picture field of forms. The list belongs to the caller. */
export function ImageUploader(props: Props) {
  const { imageList = [], max = 1, size = 90, onImageUpload, onDeleteImage, children } = props;
  const { open, previewer } = usePreviewer();
  const [submit] = useSubmit(async () => {
    const files = await pickPictures(max - imageList.length);
    if (!files.length) return;
    const urls = await uploadFiles(files.map(({ uri }) => ({ uri, name: 'image.png' })));
    if (urls) onImageUpload(urls);
  });
  return (
    <View style={styles.field}>
      {imageList.map((uri, index) => (
        <Attached
          key={`${index} ${uri}`}
          size={size}
          label={`删除第${index + 1}张图片`}
          onDelete={() => onDeleteImage(index)}
        >
          <PlainTouchable aria-label={`查看第${index + 1}张图片`} onPress={() => open(imageList, index)}>
            <Image source={{ uri }} style={[styles.picture, { width: size, height: size }]} />
          </PlainTouchable>
        </Attached>
      ))}
      {imageList.length < max && (
        <AddTile size={size} label="添加图片" onPress={submit}>
          {children}
        </AddTile>
      )}
      {previewer}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', flexWrap: 'wrap' },
  picture: { borderRadius: 6, backgroundColor: palette.bgContent },
});
