import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Image } from '@/platform/Image';
import { picture } from '@/shell/config';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import { InviteShareSheet } from '@/widgets/sharing/InviteShareSheet';
import { InviteShareSheetStyles as styles } from '@/widgets/styles/InviteShareSheetStyles';

interface Props {
  /** Orange, to stand out on a white card. */
  onWhite?: boolean;
  icon?: string;
  /** For another invitation than the user's own: the poster's title, and what fetches its code on every tap. */
  title?: string;
  loadCode?: () => Promise<string>;
  style?: StyleProp<ViewStyle>;
}

/** "直推码" at the right edge of a card with 16 of padding, together with the invitation sheet that it opens. */
export function InviteCodeTab({ onWhite, icon = 'resource/kivo/qrcode-icon.png', title, loadCode, style }: Props) {
  const [visible, setVisible] = useState(false);
  const [qrCode, setQrCode] = useState<string>();
  const [open] = useSubmit(async () => {
    if (loadCode) setQrCode(await loadCode());
    setVisible(true);
  });
  return (
    <>
      <PlainTouchable style={[styles.qrTab, onWhite && styles.qrTabOnWhite, style]} onPress={() => open()}>
        <Image source={{ uri: picture(icon) }} style={styles.qrIcon} />
        <Text style={styles.qrText}>直推码</Text>
      </PlainTouchable>
      <InviteShareSheet visible={visible} close={() => setVisible(false)} title={title} qrCode={qrCode} />
    </>
  );
}
