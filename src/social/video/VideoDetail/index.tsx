import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { saveToAlbum } from '@/platform/pictures';
import { isWebUrl } from '@/platform/webUrl';
import { api } from '@/shell/api';
import type { ShortVideo } from '@/shell/api/app/video';
import { colors } from '@/shell/colors';
import { showNotice, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { parseJson } from '@/widgets/data';
import { useLoad } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { BackBar } from '@/widgets/layout/BackBar';
import { Pending } from '@/widgets/loading/Pending';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Views } from '../Views';
import { LinkedProduct } from './LinkedProduct';
import { Player } from './Player';
import { useFullScreen } from './useFullScreen';

/** Continues, and says when it is done, even after the screen has closed. */
async function download(url: string) {
  if (await saveToAlbum(url, 'video')) showNotice('保存视频成功');
  else showToast({ title: '下载失败', icon: 'fail' });
}

export function VideoDetail({ route }: ScreenProps<'VideoDetail'>) {
  const { id } = route.params;
  const { value, ...state } = useLoad(() => api.getVideoDetail({ id }), [id]);
  if (value?.id) return <Film video={value} />;
  return (
    <>
      <BackBar />
      <Pending {...state} />
    </>
  );
}

function Film({ video }: { video: ShortVideo }) {
  const [full, setFull] = useFullScreen();
  const { top } = useSafeAreaInsets();
  const { videoUrl = '' } = parseJson<{ videoUrl?: string }>(video.feature, {});
  const playable = isWebUrl(videoUrl);
  return (
    <View style={[CommonStyles.page, playable && !full && { paddingTop: top }]}>
      {!playable && <BackBar />}
      <ScrollView scrollEnabled={!full}>
        {playable && <Player uri={videoUrl} full={full} setFull={setFull} />}
        <View style={full ? styles.hidden : styles.below}>
          <View style={styles.about}>
            <Text style={styles.title}>{video.title}</Text>
            <View style={styles.line}>
              <Text style={styles.date}>{video.createdAt?.slice(0, 10)}</Text>
              {playable && (
                <PlainTouchable style={[styles.line, styles.download]} onPress={() => void download(videoUrl)}>
                  <Text>下载</Text>
                  <Icon icon={caretRightIcon} size={12} />
                </PlainTouchable>
              )}
              <Views count={video.views} />
            </View>
            <Text style={styles.description}>{video.description}</Text>
          </View>
          {video.spuList?.map((spu) => spu && <LinkedProduct key={spu.id} {...spu} />)}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  below: { paddingBottom: 24 },
  about: { padding: 16, backgroundColor: colors.surface },
  title: { fontSize: 16, lineHeight: 22, fontWeight: 'bold' },
  line: { flexDirection: 'row', alignItems: 'center', height: 40 },
  date: { color: palette.textLight },
  download: { paddingHorizontal: 16 },
  description: { minHeight: 30, fontSize: 16, lineHeight: 24, color: colors.textSecondary },
});
