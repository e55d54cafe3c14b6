import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { screenTurns } from '@/platform/orientation';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { IconButton } from '@/widgets/buttons/IconButton';
import { cornersInIcon } from '@/widgets/icons/corners-in';
import { cornersOutIcon } from '@/widgets/icons/corners-out';
import { ControlledVideo } from '@/widgets/media/ControlledVideo';

interface Props {
  uri: string;
  full: boolean;
  setFull: (full: boolean) => void;
}

/** The same player in both sizes, so that the video plays on through the change. */
export function Player({ uri, full, setFull }: Props) {
  const window = useWindowDimensions();
  const focused = useIsFocused();
  const box = { width: window.width, height: full ? window.height : 200 };
  const turned = full && !screenTurns && box.height > box.width;
  const size = turned ? { width: box.height, height: box.width } : box;
  return (
    <View style={[styles.box, box]}>
      <View style={turned && styles.turned}>
        <ControlledVideo
          {...size}
          uri={uri}
          turned={turned}
          halted={!focused}
          onBack={full ? () => setFull(false) : NavigationService.goBack}
        >
          <IconButton
            icon={full ? cornersInIcon : cornersOutIcon}
            color={colors.inverse}
            aria-label={full ? '退出全屏' : '全屏'}
            onPress={() => setFull(!full)}
          />
        </ControlledVideo>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: colors.mediaGround },
  turned: { position: 'absolute', left: '100%', transformOrigin: 'top left', transform: [{ rotate: '90deg' }] },
});
