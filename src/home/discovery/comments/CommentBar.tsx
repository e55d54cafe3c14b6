import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text, TextInput } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Avatar } from '@/widgets/media/Avatar';
import { OptionSheet } from '../OptionSheet';
import type { Comments } from './useComments';

interface Props {
  comments: Comments;
  /** Tells the user that there is nothing to send. */
  onEmpty: () => void;
  /** Long texts wrap; the return key still sends. */
  multiline?: boolean;
}

/** Where the viewer writes, and the sheet that offers to answer a tapped comment. */
export function CommentBar({ comments, onEmpty, multiline = false }: Props) {
  const { offered, target, setTarget, actions } = comments;
  const avatar = useStore((state) => state.user.detail.avatar);
  const [text, setText] = useState('');
  const [textHeight, setTextHeight] = useState(0);
  const field = useRef<{ focus: () => void }>(null);
  const [send] = useSubmit(async () => {
    if (!text.trim()) return onEmpty();
    await comments.write(text);
    // What has been typed meanwhile is the next comment.
    setText((now) => (now === text ? '' : now));
  });

  function answer() {
    setTarget(offered);
    actions.offer();
    // Nothing behind a sheet takes the focus until the sheet has let go of it.
    setTimeout(() => field.current?.focus(), 50);
  }
  return (
    <FooterBar line style={styles.bar}>
      <Avatar uri={avatar} size={40} orDefault />
      <TextInput
        {...{ ref: field }}
        style={[
          styles.field,
          multiline && [styles.wrapping, { height: text ? Math.min(Math.max(textHeight, 40), 100) : 40 }],
        ]}
        value={text}
        onChangeText={setText}
        placeholder={target ? `回复@${target.userNickname ?? ''}` : '爱评论的人运气都不差～'}
        placeholderTextColor={palette.textLight}
        multiline={multiline}
        onContentSizeChange={({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height)}
        returnKeyType="send"
        blurOnSubmit
        onSubmitEditing={() => send()}
      />
      {target && (
        <PlainTouchable style={styles.cancel} onPress={() => setTarget(undefined)}>
          <Text style={styles.cancelText}>取消回复</Text>
        </PlainTouchable>
      )}
      <OptionSheet
        visible={!!offered}
        close={() => actions.offer()}
        title={offered && `${offered.userNickname ?? ''}:${offered.content}`}
        options={[{ text: '回复', onPress: answer }]}
      />
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingVertical: 0,
    paddingHorizontal: 16,
    borderRadius: 20,
    fontSize: 16,
    backgroundColor: palette.bgContent,
  },
  wrapping: { paddingVertical: 10, lineHeight: 20 },
  cancel: { height: 40, justifyContent: 'center' },
  cancelText: { fontSize: 14, color: palette.browsePrimary },
});
