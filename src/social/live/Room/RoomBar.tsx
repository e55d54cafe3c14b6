import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import fans from '@/asset/img/live/room/fans.png';
import luckyBag from '@/asset/img/live/room/fu-dai.png';
import gift from '@/asset/img/live/room/gift.png';
import cart from '@/asset/img/live/room/gold-cart.png';
import more from '@/asset/img/live/room/more.png';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { LiveComment, RoomDetail } from '@/shell/api/app/room';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { useStore } from '@/shell/store';
import { TextInput } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import { Avatar } from '@/widgets/media/Avatar';

export type Panel = 'more' | 'rank' | 'goods';

const buttons = [
  { label: '更多', picture: more, panel: 'more' },
  { label: '主播榜单', picture: cart, panel: 'rank' },
  { label: '福袋', picture: luckyBag, panel: 'goods' },
  { label: '礼物', picture: gift, panel: 'goods' },
] as const;

interface Props {
  roomId: Id;
  detail?: RoomDetail | null;
  onOpen: (panel: Panel) => void;
}

export function RoomBar({ roomId, detail, onOpen }: Props) {
  const { nickname, avatar } = useStore((state) => state.user.detail);
  const [content, setContent] = useState('');

  // It shows when the anchor's room has handed it on, as for everybody else.
  const [send] = useSubmit(async () => {
    if (!content) return;
    const comment: LiveComment = { type: 'COMMENT', content, nickname, time: Date.now(), feature: '' };
    await api.sendRoomMessage({
      anchorUserId: detail?.room?.anchorUserId,
      msgUserId: detail?.msgUserId,
      roomId,
      messageType: 'COMMENT',
      message: JSON.stringify(comment),
    });
    // The user may have begun typing the next comment.
    setContent((now) => (now.startsWith(content) ? now.slice(content.length) : now));
  });

  return (
    <View style={styles.bar}>
      <TextInput
        style={styles.input}
        placeholder="说点什么..."
        placeholderTextColor="rgba(255, 255, 255, 0.8)"
        enterKeyHint="send"
        value={content}
        onChangeText={setContent}
        onSubmitEditing={() => send()}
      />
      {buttons.map(({ label, picture, panel }) => (
        <PlainTouchable key={label} aria-label={label} style={styles.button} onPress={() => onOpen(panel)}>
          <Image source={picture} style={styles.picture} />
        </PlainTouchable>
      ))}
      <PlainTouchable aria-label="直播商品" style={styles.own} onPress={() => onOpen('goods')}>
        <Avatar uri={avatar} size={32} orDefault bare />
        <Image source={fans} style={styles.fans} />
      </PlainTouchable>
    </View>
  );
}

const SHADE = 'rgba(0, 0, 0, 0.3)';

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginTop: 4 },
  input: {
    width: '40%',
    height: 40,
    paddingHorizontal: 14,
    borderRadius: 20,
    fontSize: 14,
    color: colors.inverse,
    backgroundColor: SHADE,
  },
  button: { height: 40, justifyContent: 'center' },
  picture: { width: 34, height: 34 },
  own: { alignItems: 'center', gap: 4, padding: 3, paddingBottom: 10, borderRadius: 19, backgroundColor: SHADE },
  fans: { width: 32, height: 16 },
});
