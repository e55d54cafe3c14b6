import { StyleSheet, View } from 'react-native';
import { PillButton } from '@/widgets/buttons/PillButton';
import { VideoField } from '@/widgets/forms/VideoField';
import { VideoPreview } from '@/widgets/media/VideoPreview';

/** A video with the button that deletes it, or the tile that adds one. */
export const SingleVideo = ({ url, onChange }: { url?: string; onChange: (url?: string) => void }) => (
  <View style={styles.video}>
    {url ? (
      <>
        <VideoPreview videoUrl={url} size={100} />
        <PillButton text="删除视频" onPress={() => onChange()} />
      </>
    ) : (
      <VideoField onChange={onChange} />
    )}
  </View>
);

const styles = StyleSheet.create({ video: { width: 100, gap: 8 } });
