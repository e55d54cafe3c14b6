import { useRef } from 'react';
import { ScrollView, StyleSheet, type View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { useSubmit } from '@/widgets/hooks';
import { InvitePoster, useInvitation } from '@/widgets/sharing/InvitePoster';
import { savePoster } from '@/widgets/sharing/savePoster';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** The user's invitation poster, to be saved and passed on outside the app. */
export function Invite() {
  const poster = useRef<View>(null);
  const invitation = useInvitation();
  const [save] = useSubmit(() => savePoster(poster, 'png', false));
  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.content}>
      <InvitePoster ref={poster} {...invitation} />
      <GradientButton text="保存图片" style={styles.save} onPress={save} />
      <Text style={styles.hint}>保存图片到手机相册后，将图片分享到您的圈子</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 14, paddingBottom: 40 },
  save: { height: 44, marginTop: 50, marginHorizontal: 40, borderRadius: 22 },
  hint: { marginTop: 16, textAlign: 'center', color: palette.textLight },
});
