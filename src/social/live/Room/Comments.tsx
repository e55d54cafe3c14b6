import { memo, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import level from '@/asset/img/live/room/level.png';
import { Image } from '@/platform/Image';
import type { LiveComment, RoomDetail } from '@/shell/api/app/room';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { parseJson } from '@/widgets/data/records';
import { look } from './look';

const NOTICE = JSON.stringify({
  type: 'SYSTEM',
  content:
    '系统提示：禾悦直播内容及互动评论须严格遵守直播规范，严禁传播违法违规、低俗血暴、吸烟酗酒、造谣诈骗等不良有害信息。如有违规，平台将进行封禁直至永久封停账号！注意理性打赏，严禁未成年人直播或打赏。请勿轻信平台上各类广告信息，谨防上当受骗。',
});

export interface CommentsHandle {
  /** Takes the text of a `LiveComment`. */
  add(text: string): void;
}

/** Keeps the comments to itself: a new one re-renders nothing else of the room. */
export function Comments({ ref, detail }: { ref: Ref<CommentsHandle>; detail?: RoomDetail | null }) {
  const list = useRef<ScrollView>(null);
  const [texts, setTexts] = useState<string[]>([]);
  const [history, setHistory] = useState<string[]>();

  // A comment written while the room opens may come both ways. Its text holds the moment, so no other is like it.
  if (detail && !history) {
    const earlier = (detail.commentList ?? []).map((entry) => entry?.content ?? '');
    setHistory(earlier);
    setTexts([...texts, NOTICE, ...earlier.filter((text) => !texts.includes(text))]);
  }
  useImperativeHandle(ref, () => ({
    add: (text) => void (history?.includes(text) || setTexts((shown) => [...shown, text])),
  }));

  return (
    <ScrollView
      ref={list}
      role="log"
      style={styles.list}
      contentContainerStyle={styles.rows}
      showsVerticalScrollIndicator={false}
      onLayout={() => list.current?.scrollToEnd({ animated: false })}
      onContentSizeChange={() => list.current?.scrollToEnd()}
    >
      {texts.map((text, at) => (
        <Comment key={at} text={text} />
      ))}
    </ScrollView>
  );
}

const Comment = memo(function Comment({ text }: { text: string }) {
  const { type, content, nickname } = parseJson<Partial<LiveComment>>(text, {});
  if (typeof content !== 'string' || (type !== 'COMMENT' && type !== 'SYSTEM')) return null;
  return (
    <View style={[look.capsule, styles.row]}>
      {type === 'COMMENT' && (
        <View style={styles.level}>
          <Image source={level} style={styles.levelPicture} />
          <Text style={look.small}>12</Text>
        </View>
      )}
      <Text style={[styles.text, type === 'SYSTEM' && styles.notice]}>
        {type === 'COMMENT' && !!nickname && <Text style={[styles.text, styles.nickname]}>{`${nickname} `}</Text>}
        {content}
      </Text>
    </View>
  );
});

const CYAN = '#8CE7FF';

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1, maxHeight: 250 },
  rows: { alignItems: 'flex-start', gap: 4 },
  row: { maxWidth: '100%', alignItems: 'flex-start', paddingVertical: 3, borderRadius: 13 },
  level: { width: 32, height: 15, marginTop: 3, paddingRight: 4, alignItems: 'flex-end' },
  levelPicture: { position: 'absolute', left: 0, width: 32, height: 15 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.inverse },
  nickname: { color: CYAN },
  notice: { fontSize: 12, lineHeight: 18, color: CYAN },
});
