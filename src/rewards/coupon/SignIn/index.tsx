import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { art } from '@/shell/config';
import { showNotice } from '@/shell/dialogs';
import { palette } from '@/shell/palette';
import { loadUser } from '@/shell/session';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { PillButton } from '@/widgets/buttons/PillButton';
import { formatTime } from '@/widgets/data';
import { markRefused, useLoad, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { caretLeftIcon } from '@/widgets/icons/caret-left';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Card } from '@/widgets/layout/Card';
import { Retry } from '@/widgets/loading/Retry';
import { Calendar } from './Calendar';

/** Points for coming every day, and the days on which the user came. */
export function SignIn() {
  const [now, setNow] = useState(() => new Date());
  /** Months from the current one. */
  const [step, setStep] = useState(0);
  const shown = new Date(now.getFullYear(), now.getMonth() + step, 1);
  const month = formatTime(shown, 'yyyyMM');
  const today = step === 0 ? now.getDate() : undefined;
  const records = useLoad(() => api.getMonthSignInRecord({ month }), [month]);
  useRefreshFlag(records.reload);

  const [justSigned, setJustSigned] = useState(false);
  const signedDays = new Set(records.value?.map(({ day }) => Number(day)));
  if (justSigned && today) signedDays.add(today);
  // Today's daily sign-in: only the current month's records show it, so it is kept while other months are displayed.
  const [signed, setSigned] = useState(false);
  if (!signed && today && signedDays.has(today)) setSigned(true);

  const [signIn] = useSubmit(async () => {
    const points = await api.getSignIn().catch(markRefused);
    // The page may have been open since yesterday.
    setNow(new Date());
    setJustSigned(true);
    showNotice(`签到成功，积分 +${points ?? 0}`);
    if (await loadUser()) void records.reload();
  });

  return (
    <ScrollView style={styles.page}>
      <View style={styles.band} />
      <Card style={styles.offer}>
        <Image source={art('signin_image_bg%403x')} style={styles.picture} resizeMode="contain" />
        <View style={styles.promise}>
          <Text style={styles.promiseText}>签到立即获得2积分</Text>
          <PillButton
            filled
            size="large"
            text={signed ? '今日已签到' : '立即签到'}
            disabled={signed}
            onPress={() => signIn()}
          />
        </View>
      </Card>
      <View style={styles.months}>
        <IconButton icon={caretLeftIcon} size={16} aria-label="上个月" onPress={() => setStep((at) => at - 1)} />
        <Text style={styles.month}>{formatTime(shown, 'yyyy年M月')}</Text>
        <IconButton icon={caretRightIcon} size={16} aria-label="下个月" onPress={() => setStep((at) => at + 1)} />
      </View>
      <Card spacing={0} style={styles.calendar}>
        {records.failed && records.value === undefined ? (
          <Retry style={styles.retry} onPress={records.reload} />
        ) : (
          <Calendar month={shown} signedDays={signedDays} today={today} />
        )}
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: palette.bgColor },
  band: { position: 'absolute', left: 0, right: 0, height: 100, backgroundColor: palette.primaryText },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 20 },
  picture: { width: 150, height: 120 },
  promise: { flex: 1, gap: 16 },
  promiseText: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
  months: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: 8 },
  month: { width: 120, fontSize: 16, fontWeight: '600', textAlign: 'center' },
  calendar: { marginBottom: 24, paddingHorizontal: 8, paddingBottom: 4 },
  retry: { paddingTop: 28 },
});
