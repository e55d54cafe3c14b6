import { useEffect, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { farmColors, farmFile, farmPicture, fetchPicture } from '../pictures';

export interface PanelProps {
  visible: boolean;
  close: () => void;
}

interface Props extends PanelProps {
  header: string;
  headerHeight: number;
  /** For a header picture without words. */
  title?: string;
  /** As high as its content, instead of most of the screen. */
  low?: boolean;
  /** Remounted at each opening: a list in it starts at its first page. */
  children: ReactNode;
}

/** The frame of the games' popups. */
export function FarmSheet({ visible, close, header, headerHeight, title, low = false, children }: Props) {
  const { height } = useWindowDimensions();
  // Ahead of the first opening.
  useEffect(() => void fetchPicture(farmFile(header)), [header]);
  return (
    <BottomSheet visible={visible} close={close} style={styles.sheet}>
      <View style={[styles.head, { height: headerHeight }]}>
        <Image source={farmPicture(header)} style={styles.picture} />
        {!!title && <Text style={styles.title}>{title}</Text>}
        <PlainTouchable style={styles.close} aria-label="关闭" onPress={close}>
          <Image source={farmPicture('close_fill.png')} style={styles.cross} />
        </PlainTouchable>
      </View>
      <View style={!low && { height: height * 0.6 }}>{children}</View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: farmColors.cream },
  head: { justifyContent: 'center', backgroundColor: farmColors.wood },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  title: { fontSize: 20, fontWeight: 'bold', letterSpacing: 3, textAlign: 'center', color: colors.inverse },
  close: { position: 'absolute', top: 7, right: 14, padding: 6 },
  cross: { width: 28, height: 28 },
});
