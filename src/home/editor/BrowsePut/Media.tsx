import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LocalFile } from '@/platform/fileBody';
import { Image } from '@/platform/Image';
import { pickPictures, pickVideo } from '@/platform/pictures';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { isSignedIn } from '@/shell/session';
import { Text } from '@/shell/text';
import { uploadFiles } from '@/shell/upload';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { AddTile, Attached } from '@/widgets/forms/attachments';
import { useSubmit } from '@/widgets/hooks';
import type { Edit } from '@/widgets/hooks/useDraft';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { VideoPreview } from '@/widgets/media/VideoPreview';
import { OptionSheet } from '../../discovery/OptionSheet';
import { roomForPictures, takesVideo, type Draft } from './draft';

const TILE = 100;

/** The pictures or the video of a post, and the ways to get them. */
export function Media({ draft, edit }: { draft: Draft; edit: Edit<Draft> }) {
  const { pictures, video } = draft;
  const room = roomForPictures(draft);
  const [sheetOpen, setSheetOpen] = useState(false);
  const { open, previewer } = usePreviewer();

  async function upload(files: LocalFile[], title?: string) {
    if (!files.length || !(await isSignedIn())) return [];
    setSheetOpen(false);
    return (await uploadFiles(files, title)) ?? [];
  }
  const [addPictures] = useSubmit(async () => {
    const files = await pickPictures(room);
    const urls = await upload(files.slice(0, room).map(({ uri }) => ({ uri, name: 'image.png' })));
    edit((now) => ({ pictures: [...now.pictures, ...urls] }));
  });
  const [addVideo] = useSubmit(async (recorded?: LocalFile) => {
    const file = recorded ?? (await pickVideo());
    const [url] = await upload(file ? [file] : [], '视频上传中');
    if (url) edit({ video: { url } });
  });
  function record() {
    setSheetOpen(false);
    NavigationService.navigate('VideoUpload', {
      returnData: ({ videoUrl: uri }) => void addVideo({ uri, name: uri.split('/').pop()! }),
    });
  }
  const videoOptions = [
    { text: '拍摄视频', onPress: record },
    { text: '上传视频', onPress: () => addVideo() },
  ];

  return (
    <View style={styles.row}>
      {pictures.map((uri, index) => (
        <Attached
          key={`${index} ${uri}`}
          size={TILE}
          label={`删除第${index + 1}张图片`}
          onDelete={() => edit((now) => ({ pictures: now.pictures.filter((_, other) => other !== index) }))}
        >
          <PlainTouchable
            style={styles.tile}
            aria-label={`查看第${index + 1}张图片`}
            onPress={() => open(pictures, index)}
          >
            <Image source={{ uri }} style={styles.tile} />
            {index === 0 && <Text style={styles.cover}>封面</Text>}
          </PlainTouchable>
        </Attached>
      ))}
      {video && (
        <View style={styles.video}>
          <VideoPreview
            videoUrl={video.url}
            size={TILE}
            onLoad={(info) => edit((now) => ({ video: now.video && { ...now.video, info } }))}
          />
          <PillButton size="small" text="删除视频" onPress={() => edit({ video: undefined })} />
        </View>
      )}
      {room > 0 && <AddTile size={TILE} label="添加图片或视频" dashed onPress={() => setSheetOpen(true)} />}
      <OptionSheet
        visible={sheetOpen}
        close={() => setSheetOpen(false)}
        options={[...(takesVideo(draft) ? videoOptions : []), { text: '上传图片', onPress: addPictures }]}
      />
      {previewer}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { width: TILE, height: TILE, borderRadius: 6, overflow: 'hidden', backgroundColor: palette.bgContent },
  cover: {
    position: 'absolute',
    bottom: 0,
    width: TILE,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: '#33333380',
  },
  video: { marginRight: 10 },
});
