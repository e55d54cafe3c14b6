import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import album from '@/asset/img/chat/extra/choose_picture.png';
import close from '@/asset/img/chat/extra/close_chat.png';
import camera from '@/asset/img/chat/extra/take_photos.png';
import plus from '@/asset/img/chat/extra.png';
import keyboard from '@/asset/img/chat/voice/keyboard.png';
import voice from '@/asset/img/chat/voice/voice.png';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import type { Sender } from './sender';
import { VoiceRecorder } from './VoiceRecorder';

interface EntryProps {
  label: string;
  picture: ImageSourcePropType;
  onPress: () => void;
}

interface Props {
  send: Sender;
  onTyping: () => void;
  /** Who writes to whom. */
  parties: string;
}

/** What the open chats do with a text that has failed, even one that an earlier visit had sent. */
const takers = new Map<string, (text: string) => void>();
/** Texts that have failed since their chat was closed: it offers them when it opens again. */
const unsent = new Map<string, string>();

/** Keeps what is typed to itself, so that typing re-renders no message. */
export function InputBar({ send, onTyping, parties }: Props) {
  const { bottom } = useSafeAreaInsets();
  const input = useRef<{ focus(): void; blur(): void }>(null);
  const [message, setMessage] = useState('');
  const [isVoice, setVoice] = useState(false);
  const [isFocus, setFocus] = useState(false);
  const [panel, setPanel] = useState(false);

  useEffect(() => {
    // Android's back key hides the keyboard, and leaves the focus.
    const hidden = Keyboard.addListener('keyboardDidHide', () => input.current?.blur());
    return () => hidden.remove();
  }, []);

  // Texts that came back since the last tap: several fail together, and keep their order.
  const returned = useRef('');
  useEffect(() => {
    function takeBack(text: string) {
      const earlier = returned.current;
      returned.current += text;
      setMessage((now) => (now.startsWith(earlier) ? earlier + text + now.slice(earlier.length) : text + now));
    }
    takers.set(parties, takeBack);
    takeBack(unsent.get(parties) ?? '');
    unsent.delete(parties);
    return () => {
      // A chat that is opened again at once is there before the last one has slid away.
      if (takers.get(parties) === takeBack) takers.delete(parties);
    };
  }, [parties]);

  async function sendText() {
    if (!message) return;
    // In a browser the tap has taken the focus away.
    input.current?.focus();
    setMessage('');
    returned.current = '';
    if (await send.text(message)) return;
    const takeBack = takers.get(parties);
    if (takeBack) takeBack(message);
    else unsent.set(parties, (unsent.get(parties) ?? '') + message);
  }
  const [sendPicture] = useSubmit((from: () => Promise<void>) => from());

  function onFocus() {
    setFocus(true);
    setPanel(false);
    onTyping();
  }
  function switchMode() {
    setVoice(!isVoice);
    setFocus(false);
  }

  return (
    <View style={[styles.foot, { paddingBottom: isFocus ? 0 : bottom }]}>
      <View style={styles.bar}>
        <Round label={isVoice ? '键盘' : '语音'} picture={isVoice ? keyboard : voice} onPress={switchMode} />
        {isVoice ? (
          <VoiceRecorder SendVoice={send.voice} />
        ) : (
          <TextInput
            {...{ ref: input }}
            style={styles.input}
            placeholder="请输入…"
            value={message}
            onChangeText={setMessage}
            onFocus={onFocus}
            onBlur={() => setFocus(false)}
          />
        )}
        {!isVoice && (isFocus || message) ? (
          <PlainTouchable style={styles.send} onPress={() => void sendText()}>
            <Text style={styles.sendText}>发送</Text>
          </PlainTouchable>
        ) : (
          <Round label="更多" picture={plus} onPress={() => setPanel(!panel)} />
        )}
      </View>
      {panel && (
        <View style={styles.panel}>
          <Entry label="照片" picture={album} onPress={() => sendPicture(send.fromAlbum)} />
          <Entry label="拍照" picture={camera} onPress={() => sendPicture(send.fromCamera)} />
          <Entry label="关闭" picture={close} onPress={() => setPanel(false)} />
        </View>
      )}
    </View>
  );
}

const Round = ({ label, picture, onPress }: EntryProps) => (
  <PlainTouchable aria-label={label} style={styles.round} onPress={onPress}>
    <Image source={picture} style={styles.icon} />
  </PlainTouchable>
);

const Entry = ({ label, picture, onPress }: EntryProps) => (
  <PlainTouchable style={styles.entry} onPress={onPress}>
    <Image source={picture} style={styles.tile} />
    <Text>{label}</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  foot: { backgroundColor: palette.bgContent },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 8 },
  round: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 28, height: 28 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    fontSize: 16,
    backgroundColor: colors.surface,
  },
  send: {
    width: 60,
    height: 40,
    marginLeft: 4,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primaryChat,
  },
  sendText: { fontSize: 14, fontWeight: '500', color: colors.inverse },
  panel: { flexDirection: 'row', paddingTop: 12, paddingBottom: 24 },
  entry: { width: '25%', alignItems: 'center', gap: 8 },
  tile: { width: 50, height: 50 },
});
