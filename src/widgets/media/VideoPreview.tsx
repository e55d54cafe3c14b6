import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { VideoPlayer, type VideoInfo } from '@/platform/VideoPlayer';
import { colors } from '@/shell/colors';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Icon } from '../icons/Icon';
import { playFillIcon } from '../icons/play-fill';
import { CenterModal } from '../popups/CenterModal';
import { ControlledVideo } from './ControlledVideo';

interface Props {
  videoUrl?: string;
  size?: number;
  onLoad?: (info: VideoInfo) => void;
}

/** A small still picture of a video; a tap plays it over the screen. */
export function VideoPreview({ videoUrl, size = 80, onLoad }: Props) {
  const { width } = useWindowDimensions();
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <PlainTouchable
        style={[styles.thumb, { width: size, height: size }]}
        aria-label="播放视频"
        onPress={() => setOpen(true)}
      >
        {!!videoUrl && <VideoPlayer uri={videoUrl} paused muted loop onLoad={onLoad} style={StyleSheet.absoluteFill} />}
        <View>
          <Icon icon={playFillIcon} size={16} color={colors.inverse} />
        </View>
      </PlainTouchable>
      <CenterModal visible={open} close={close} style={styles.player}>
        {!!videoUrl && <ControlledVideo uri={videoUrl} width={width} height={200} muted onBack={close} />}
      </CenterModal>
    </>
  );
}

const styles = StyleSheet.create({
  thumb: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.mediaGround,
    overflow: 'hidden',
  },
  player: { width: 'auto', margin: 0, padding: 0, borderRadius: 0, backgroundColor: 'transparent' },
});
