import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '../buttons/GradientButton';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { useSubmit } from '../hooks';
import { BottomSheet } from '../popups/BottomSheet';
import { PosterMaker, type Poster, type PosterProps } from './PosterMaker';

export interface PosterPanelProps extends PosterProps {
  visible: boolean;
  handleClose: () => void;
  /** A hint under the buttons. */
  bottomText?: string;
}

/** Shows a poster that the user can save, and share to their WeChat moments. */
export function PosterPanel({ visible, handleClose, bottomText, ...content }: PosterPanelProps) {
  const poster = useRef<Poster>(null);
  const [save] = useSubmit(async (toMoments: boolean) => poster.current?.saveImage(toMoments));
  return (
    <BottomSheet visible={visible} close={handleClose} style={styles.sheet}>
      <ScrollView contentContainerStyle={styles.content}>
        <PosterMaker {...content} onRef={(made) => void (poster.current = made)} />
        <GradientButton text="一键发圈" style={styles.button} onPress={() => save(true)} />
        <PlainTouchable role="button" onPress={() => save(false)}>
          <Text style={[styles.button, styles.save]}>保存海报</Text>
          {!!bottomText && <Text style={styles.hint}>{bottomText}</Text>}
        </PlainTouchable>
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '90%', maxHeight: '90%', backgroundColor: palette.bgContent },
  content: { paddingBottom: 100 },
  button: { height: 44, marginHorizontal: 14, marginTop: 12, borderRadius: 22 },
  save: {
    lineHeight: 44,
    textAlign: 'center',
    fontSize: 16,
    fontWeight: 'bold',
    color: palette.primary,
    backgroundColor: colors.surface,
    overflow: 'hidden',
  },
  hint: { marginTop: 12, marginHorizontal: 24, textAlign: 'center', lineHeight: 18, color: palette.textLight },
});
