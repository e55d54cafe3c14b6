import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackKey } from '@/platform/backKey';
import { Image } from '@/platform/Image';
import { saveToAlbum } from '@/platform/pictures';
import { colors } from '@/shell/colors';
import { chooseAction, showAlert } from '@/shell/dialogs';
import { Overlay } from '@/shell/overlay';
import { Text } from '@/shell/text';
import { useAppearance } from '../hooks/useAppearance';
import { Icon } from '../icons/Icon';
import { imageIcon } from '../icons/image';
import { createGestures } from './viewerGestures';

interface Props {
  modalVisible: boolean;
  imaeDataUrl: string[];
  currentImageIndex?: number;
  /** Runs when the user taps the picture. */
  cancel: () => void;
}

/** Pictures over the whole screen, to swipe, to zoom, and to save by a long press. */
export function ImagePreviewer({ modalVisible, imaeDataUrl, currentImageIndex = 0, cancel }: Props) {
  const { phase, mounted } = useAppearance(modalVisible, { duration: 200, useNativeDriver: false });
  // A push may open another screen above this one.
  const focused = useIsFocused();
  useBackKey(cancel, modalVisible && focused);
  const { width, height } = useWindowDimensions();
  if (!mounted || !focused) return null;
  return (
    <Overlay modal={modalVisible}>
      <Animated.View style={[styles.screen, { opacity: phase }]} role="dialog" aria-modal aria-label="图片预览">
        {/* Rotating the phone lays the pictures out again. */}
        <Viewer key={width} size={{ width, height }} urls={imaeDataUrl} first={currentImageIndex} cancel={cancel} />
      </Animated.View>
    </Overlay>
  );
}

interface ViewerProps {
  size: { width: number; height: number };
  urls: string[];
  first: number;
  cancel: () => void;
}

const DOUBLE_TAP = 250;

async function save(url: string) {
  if ((await chooseAction(['保存图片'])) !== 0) return;
  showAlert((await saveToAlbum(url)) ? '已保存到系统相册' : '保存失败');
}

function Viewer({ size, first, cancel, ...props }: ViewerProps) {
  // Callers may empty their list in the moment they close the viewer.
  const [urls] = useState(props.urls);
  const [page, setPage] = useState(() => Math.max(0, Math.min(first, urls.length - 1)));
  const [gestures] = useState(() => createGestures(size, urls.length, page, setPage));
  const { top } = useSafeAreaInsets();

  const tap = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(tap.current), []);
  const press = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    if (tap.current) {
      clearTimeout(tap.current);
      tap.current = undefined;
      gestures.toggleZoom(pageX, pageY);
    } else
      tap.current = setTimeout(() => {
        tap.current = undefined;
        cancel();
      }, DOUBLE_TAP);
  };
  const held = useRef(false);
  const hold = () => {
    held.current = true;
    if (urls[page]) void save(urls[page]);
  };
  /** Browsers turn the end of a touch into a click, which would land on the menu that the long press has opened. */
  const lift = (event: GestureResponderEvent) => {
    if (held.current) event.preventDefault();
    held.current = false;
  };
  return (
    <View style={styles.stage} onTouchEnd={lift} {...gestures.panHandlers}>
      <Pressable style={styles.fill} role="button" aria-label="关闭预览" onPress={press} onLongPress={hold}>
        <Animated.View style={[styles.row, { transform: [{ translateX: gestures.row }] }]}>
          {urls.map((url, index) => (
            <Animated.View
              key={index}
              style={[
                size,
                index === page && { transform: [...gestures.shift.getTranslateTransform(), { scale: gestures.scale }] },
              ]}
            >
              {Math.abs(index - page) < 2 && <Picture url={url} front={index === page} onSize={gestures.fit} />}
            </Animated.View>
          ))}
        </Animated.View>
      </Pressable>
      {urls.length > 1 && (
        <Text style={[styles.count, { top: top + 16 }]}>
          {page + 1} / {urls.length}
        </Text>
      )}
    </View>
  );
}

interface PictureProps {
  url: string;
  front: boolean;
  onSize: (size: { width: number; height: number }) => void;
}

function Picture({ url, front, onSize }: PictureProps) {
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  useEffect(() => {
    if (front && state === 'loaded') Image.getSize(url, (width, height) => onSize({ width, height }));
  }, [front, state, url, onSize]);
  return (
    <>
      <Image
        source={{ uri: url }}
        resizeMode="contain"
        style={styles.fill}
        onLoad={() => setState('loaded')}
        onError={() => setState('failed')}
      />
      {state !== 'loaded' && (
        <View style={styles.wait}>
          {state === 'loading' ? (
            <ActivityIndicator size="large" color={colors.inverse} />
          ) : (
            <Icon icon={imageIcon} size={48} color="#666" />
          )}
          {state === 'failed' && <Text style={styles.failed}>图片加载失败</Text>}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: colors.mediaGround, overflow: 'hidden' },
  // Without this a browser takes a sideways swipe for its back gesture.
  stage: { flex: 1, touchAction: 'none' } as object,
  fill: { flex: 1 },
  row: { flex: 1, flexDirection: 'row' },
  wait: { ...StyleSheet.absoluteFill, bottom: 40, alignItems: 'center', justifyContent: 'center', gap: 8 },
  failed: { color: '#999', fontSize: 14 },
  count: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: 12,
    borderRadius: 10,
    color: colors.inverse,
    fontSize: 14,
    lineHeight: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    pointerEvents: 'none',
  },
});
