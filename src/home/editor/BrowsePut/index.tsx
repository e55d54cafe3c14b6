import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { art } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { BrowseStatusEnum } from '@/widgets/enums';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { tellAndLeave } from '@/widgets/navigation/leave';
import { faultOf, readDraft, requestOf, type Draft, type Size } from './draft';
import { Extras } from './Extras';
import { Media } from './Media';

/** Where a post is written. The fields wait for the saved draft, which would else overwrite what was typed. */
export function BrowsePut({ navigation }: ScreenProps<'BrowsePut'>) {
  const { value, ...state } = useLoad(() => api.getBlogDraft(), []);
  // After a failed load, a save of the empty form would wipe the draft.
  if (state.loading || state.failed) return <Pending {...state} />;
  return <Editor saved={readDraft(value)} onSent={(notice) => tellAndLeave(navigation, notice)} />;
}

const SIZE_PATIENCE = 5000;

const sizeOf = (uri: string) =>
  new Promise<Size | undefined>((answer) => {
    const unknown = () => answer(undefined);
    setTimeout(unknown, SIZE_PATIENCE);
    Image.getSize(uri, (width, height) => answer({ width, height }), unknown);
  });

function Editor({ saved, onSent }: { saved: Draft; onSent: (notice: string) => void }) {
  const [draft, edit] = useDraft(saved);

  const [send] = useSubmit(async (auditStatus: number, done: string) => {
    const [cover] = draft.pictures;
    await api.editBlog(requestOf(draft, auditStatus, cover ? await sizeOf(cover) : undefined));
    onSent(done);
  }, '');
  function publish() {
    const fault = faultOf(draft);
    if (fault) showToast({ title: fault, icon: 'fail' });
    else void send(BrowseStatusEnum.PENDING, '发布成功');
  }

  return (
    <View style={styles.page}>
      <ScrollView
        contentContainerStyle={styles.form}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <Media draft={draft} edit={edit} />
        <TextInput
          style={styles.title}
          placeholder="填写标题会有更多赞哦～（必填）"
          placeholderTextColor="#999"
          value={draft.title}
          onChangeText={(title) => edit({ title })}
        />
        <TextInput
          multiline
          style={styles.content}
          placeholder="分享你的生活，找到志同道合的人～"
          placeholderTextColor="#999"
          value={draft.content}
          onChangeText={(content) => edit({ content })}
        />
        <Text style={styles.limit}>最多可输入500字</Text>
        <Extras draft={draft} edit={edit} />
      </ScrollView>
      <FooterBar line>
        <PlainTouchable style={styles.save} onPress={() => send(BrowseStatusEnum.DRAFT, '保存草稿成功')}>
          <Image source={art('browse-save')} style={styles.saveMark} />
          <Text>保存并退出</Text>
        </PlainTouchable>
        <PillButton
          filled
          size="large"
          text="发布"
          color={palette.browsePrimary}
          style={styles.publish}
          onPress={publish}
        />
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { padding: 16 },
  title: { height: 48, fontSize: 16, fontWeight: '500', borderBottomWidth: 1, borderColor: palette.border },
  content: { height: 300, paddingVertical: 12, fontSize: 16, lineHeight: 24, textAlignVertical: 'top' },
  limit: { marginBottom: 8, textAlign: 'right', color: palette.textLight },
  save: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center', gap: 2 },
  saveMark: { width: 18, height: 18 },
  publish: { width: '70%' },
});
