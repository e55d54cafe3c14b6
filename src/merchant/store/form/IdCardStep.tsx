import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { pickPictures } from '@/platform/pictures';
import { art, picture } from '@/shell/config';
import { palette } from '@/shell/palette';
import { isSignedIn } from '@/shell/session';
import { Text } from '@/shell/text';
import { uploadFiles } from '@/shell/upload';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { WideButton } from '@/widgets/buttons/WideButton';
import { useSubmit } from '@/widgets/hooks';
import { BottomSheet, SheetList } from '@/widgets/popups/BottomSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Group, Notice } from '../parts/formParts';
import type { StepProps } from './steps';

const notes = [
  '1. 请上传身份证人面像',
  '2. 证件信息清晰、完整、无遮挡',
  '3. 使用临时身份证的商家请选择从相册上传',
  '4.港澳台同胞及外国友人可以拨打客服电',
];

export const IdCardStep = ({ draft, edit }: StepProps) => (
  <>
    <Notice orange text="需验证营业执照法人的身份信息和手机号 , 用于后续签约" />
    <Group title="法人身份验证">
      <Text style={styles.line}>提供营业执照法人的正反面照片</Text>
      <Face label="背面照" side="back" uri={draft.idCardBack[0]} onUpload={(idCardBack) => edit({ idCardBack })} />
      <Face
        label="正面照"
        side="front"
        uri={draft.idCardPositive[0]}
        onUpload={(idCardPositive) => edit({ idCardPositive })}
      />
    </Group>
  </>
);

interface FaceProps {
  label: string;
  side: 'front' | 'back';
  uri?: string;
  onUpload: (urls: string[]) => void;
}

/** One side of the card. A tap shows a sample before it leads to the album. */
function Face({ label, side, uri, onUpload }: FaceProps) {
  const [open, setOpen] = useState(false);
  const [upload] = useSubmit(async () => {
    const [file] = await pickPictures(1);
    if (!file || !(await isSignedIn())) return;
    setOpen(false);
    const urls = await uploadFiles([{ uri: file.uri, name: 'image.png' }]);
    if (urls) onUpload(urls);
  });
  return (
    <>
      <PlainTouchable
        aria-label={`${uri ? '更换' : '上传'}${label}`}
        style={styles.place}
        onPress={() => setOpen(true)}
      >
        <Image source={{ uri: uri ?? picture(`resource/kivo/id-upload-${side}.png`) }} style={styles.tile} />
      </PlainTouchable>
      <BottomSheet visible={open} close={() => setOpen(false)} style={styles.sheet}>
        <Text style={CommonStyles.modalTitle}>示例说明</Text>
        <SheetList style={styles.list}>
          <View style={styles.sample}>
            <Image source={art(`id-card-${side}`)} style={styles.samplePicture} />
            {notes.map((note) => (
              <Text key={note} style={styles.note}>
                {note}
              </Text>
            ))}
          </View>
        </SheetList>
        <View style={styles.foot}>
          <WideButton text="上传" spacing={12} onPress={upload} />
        </View>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  line: { margin: 16, marginTop: 4, fontSize: 12, lineHeight: 18, color: palette.info },
  place: { alignSelf: 'center', marginBottom: 16 },
  tile: { width: 270, height: 193, borderRadius: 10, backgroundColor: palette.bgColor },
  sheet: { height: '60%' },
  list: { flex: 1 },
  sample: { alignSelf: 'center' },
  samplePicture: { width: 306, height: 195, marginBottom: 12 },
  note: { fontSize: 14, lineHeight: 24, color: palette.info },
  foot: { paddingBottom: 16 },
});
