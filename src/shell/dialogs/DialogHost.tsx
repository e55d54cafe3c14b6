import { useEffect, useState, useSyncExternalStore } from 'react';
import { ActivityIndicator, Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackKey } from '@/platform/backKey';
import { useKeyboardAway } from '@/platform/keyboard';
import { useModal } from '@/platform/modal';
import { colors } from '../colors';
import { navigationRef, NavigationService } from '../navigation/service';
import { palette } from '../palette';
import { useTapShield } from '../TapShield';
import { Text } from '../text';
import { cancel, close, front, isQuestion, useItems, type Button, type Item } from './state';

type Of<Kind> = Extract<Item, { kind: Kind }>;

/** A call may never be answered. After this time its spinner no longer keeps the user from leaving the page. */
const PATIENCE = 10_000;
const NOTICEABLE = 250;

front.screen = NavigationService.screen;
const onMove = (listener: () => void) => navigationRef.addListener('state', listener);

/** Renders what the dialog functions have opened, above every screen and sheet. One question is asked at a time. */
export function DialogHost() {
  const items = useItems();
  const question = items.find(isQuestion);
  const screen = useSyncExternalStore(onMove, front.screen);
  const pending = items.findLast((item) => item.kind === 'loading' && item.screen === screen);
  // The task may itself ask something: it then waits for the user, who needs no spinner.
  const loading = question ? undefined : pending;
  const toasts = items.filter((item) => item.kind === 'toast');
  useKeyboardAway(!!question);
  const key = pending?.key;
  const [overdue, setOverdue] = useState<number>();
  useEffect(() => {
    if (key === undefined) return;
    const timer = setTimeout(setOverdue, PATIENCE, key);
    return () => clearTimeout(timer);
  }, [key]);
  const late = !!loading && key === overdue;
  // The tabs have no back arrow.
  const isFree = late && !NavigationService.hasScreenBelow();
  return (
    <>
      {question?.kind === 'alert' && <Alert key={question.key} item={question} />}
      {question?.kind === 'choice' && <Choice key={question.key} item={question} />}
      {(loading || toasts.length > 0) && (
        <View style={[styles.fill, styles.center, question && styles.low, (!loading || isFree) && styles.through]}>
          {loading && <Loading title={loading.title} />}
          {late && <WayBack />}
          {toasts.map((toast) => (
            <View key={toast.key} style={[styles.box, !toast.icon && styles.plain]} role="status" aria-live="polite">
              {toast.icon && <Text style={styles.mark}>{toast.icon === 'success' ? '✓' : '✕'}</Text>}
              <Text style={styles.boxText}>{toast.title}</Text>
            </View>
          ))}
        </View>
      )}
    </>
  );
}

/** Covers the page at once, but shows only when the wait is long enough to notice: else it would flash. */
function Loading({ title }: { title?: string }) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isNoticed, setNoticed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setNoticed, NOTICEABLE, true);
    const fade = Animated.timing(opacity, { toValue: 1, delay: NOTICEABLE, duration: 150, useNativeDriver: false });
    fade.start();
    return () => {
      clearTimeout(timer);
      fade.stop();
    };
  }, [opacity]);
  // What is typed from now on would not be sent.
  useKeyboardAway(isNoticed);
  return (
    <Animated.View style={[styles.box, { opacity }]} role="progressbar" aria-label={title || '加载中'}>
      <ActivityIndicator color={colors.inverse} size="large" />
      {!!title && <Text style={styles.boxText}>{title}</Text>}
    </Animated.View>
  );
}

/** Lies unseen over the page's own back arrow, while a form whose picture is on its way stays covered. */
function WayBack() {
  const { top } = useSafeAreaInsets();
  return (
    <Pressable
      role="button"
      aria-label="返回"
      style={[styles.back, { height: top + 56 }]}
      onPress={NavigationService.goBack}
    />
  );
}

function Alert({ item }: { item: Of<'alert'> }) {
  const press = (button: Button) => {
    if (close(item.key)) button.onPress?.();
  };
  useBackKey(() => cancel(item));
  const box = useModal();
  useTapShield();
  const stacked = item.buttons.length > 2;
  return (
    <View style={[styles.fill, styles.center, styles.dim]} accessibilityViewIsModal>
      <View ref={box} style={styles.alert} role="alertdialog" aria-modal aria-label={item.title || item.message}>
        {!!item.title && <Text style={styles.title}>{item.title}</Text>}
        {!!item.message && <Text style={styles.message}>{item.message}</Text>}
        <View style={stacked ? styles.column : styles.row}>
          {item.buttons.map((button, index) => (
            <Pressable
              key={index}
              role="button"
              style={[styles.button, stacked ? styles.wide : index > 0 && styles.next]}
              onPress={() => press(button)}
            >
              <Text style={[styles.buttonText, { color: button.color }]}>{button.text}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
}

function Choice({ item }: { item: Of<'choice'> }) {
  const { bottom } = useSafeAreaInsets();
  const choose = (index: number) => {
    if (close(item.key)) item.choose(index);
  };
  useBackKey(() => cancel(item));
  const box = useModal();
  useTapShield();
  return (
    <View style={[styles.fill, styles.end]} accessibilityViewIsModal>
      {/* Beside the sheet, not around it: phones read a touchable with all it holds as one. */}
      <Pressable style={[StyleSheet.absoluteFill, styles.dim]} onPress={() => choose(-1)} aria-hidden tabIndex={-1} />
      <View
        ref={box}
        style={[styles.sheet, { paddingBottom: bottom }]}
        role="dialog"
        aria-modal
        aria-label={item.title ?? '请选择'}
      >
        {!!item.title && <Text style={styles.sheetTitle}>{item.title}</Text>}
        {[...item.options, '取消'].map((text, index) => {
          const last = index === item.options.length;
          return (
            <Pressable
              key={index}
              role="button"
              style={[styles.option, last && styles.cancel]}
              onPress={() => choose(last ? -1 : index)}
            >
              <Text style={styles.optionText}>{text}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, zIndex: 10 },
  center: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  end: { justifyContent: 'flex-end' },
  // A toast that comes with a question leaves it readable.
  low: { justifyContent: 'flex-end', paddingBottom: 96 },
  through: { pointerEvents: 'none' },
  back: { position: 'absolute', top: 0, left: 0, width: 56 },
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  box: {
    minWidth: 112,
    maxWidth: 260,
    minHeight: 96,
    padding: 16,
    gap: 8,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.78)',
  },
  plain: { minWidth: 0, minHeight: 0, paddingVertical: 12 },
  boxText: { color: colors.inverse, fontSize: 14, lineHeight: 20, textAlign: 'center' },
  mark: { color: colors.inverse, fontSize: 30, lineHeight: 36 },
  alert: { width: 288, borderRadius: 10, backgroundColor: colors.surface, overflow: 'hidden' },
  title: { marginTop: 24, marginHorizontal: 24, fontSize: 18, fontWeight: '600', textAlign: 'center' },
  message: {
    marginTop: 12,
    marginHorizontal: 24,
    fontSize: 14,
    lineHeight: 21,
    textAlign: 'center',
    color: colors.textSecondary,
  },
  row: { flexDirection: 'row', marginTop: 24, borderTopWidth: 1, borderColor: palette.border },
  column: { marginTop: 24 },
  button: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  next: { borderLeftWidth: 1, borderColor: palette.border },
  wide: { flex: 0, borderTopWidth: 1, borderColor: palette.border },
  buttonText: { fontSize: 16 },
  sheet: { backgroundColor: colors.surface, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  sheetTitle: { padding: 16, textAlign: 'center', fontSize: 14, color: palette.textLight },
  option: {
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: palette.border,
  },
  cancel: { borderTopWidth: 8, height: 62, borderColor: palette.bgColor },
  optionText: { fontSize: 16 },
});
