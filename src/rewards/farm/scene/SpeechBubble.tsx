import { useIsFocused } from '@react-navigation/native';
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Animated, Easing, Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/shell/text';
import type { LabelList } from '@/widgets/enums/labels';
import { useStableCallbacks } from '@/widgets/hooks';
import { useAppearance } from '@/widgets/hooks/useAppearance';
import { farmColors } from '../pictures';

export interface Speaker {
  /** Breaks into the small talk with one of these phrases. */
  say: (phrases: LabelList, ms: number) => void;
}

interface Props {
  /** The small talk. */
  phrases: LabelList;
  /** The side at which it points down to the speaker. */
  tail: 'left' | 'right';
  style: StyleProp<ViewStyle>;
  ref: Ref<Speaker>;
}

const SILENCE = 1000;
const SPEECH = 8000;
const anyOf = (phrases: LabelList) => phrases[Math.floor(Math.random() * phrases.length)] ?? '';
const popping = { duration: 200, easing: Easing.out(Easing.back(1.5)), useNativeDriver: Platform.OS !== 'web' };

/** What the cow or the tree says. It keeps its own time, so that no phrase re-renders the scene. */
export function SpeechBubble({ phrases, tail, style, ref }: Props) {
  const focused = useIsFocused();
  const [{ words, shown }, setSpeech] = useState({ words: '', shown: false });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function speak(choice: LabelList, ms: number) {
    clearTimeout(timer.current);
    setSpeech({ words: anyOf(choice), shown: true });
    timer.current = setTimeout(fallSilent, ms);
  }
  function fallSilent() {
    setSpeech((speech) => ({ ...speech, shown: false }));
    timer.current = setTimeout(speak, SILENCE, phrases, SPEECH);
  }
  const { say, pause } = useStableCallbacks({ say: speak, pause: fallSilent });
  useImperativeHandle(ref, () => ({ say }), [say]);
  useEffect(() => {
    if (!focused) return;
    pause();
    return () => clearTimeout(timer.current);
  }, [focused, pause]);

  const { phase, mounted } = useAppearance(shown, popping);
  if (!mounted) return null;
  return (
    <Animated.View style={[styles.bubble, style, { opacity: phase, transform: [{ scale: phase }] }]}>
      <View style={[styles.tail, { [tail]: 24 }]} />
      <Text style={styles.words}>{words}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 14,
    backgroundColor: '#fff',
    boxShadow: '0 2px 6px rgba(28, 66, 40, 0.2)',
    transformOrigin: '50% 100%',
    pointerEvents: 'none',
  },
  tail: {
    position: 'absolute',
    bottom: -5,
    width: 12,
    height: 12,
    borderRadius: 2,
    backgroundColor: '#fff',
    transform: [{ rotate: '45deg' }],
  },
  words: { fontSize: 12, lineHeight: 17, color: farmColors.ink },
});
