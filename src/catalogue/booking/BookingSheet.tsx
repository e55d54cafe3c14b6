import { ScrollView, StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { IconButton } from '@/widgets/buttons/IconButton';
import { xIcon } from '@/widgets/icons/x';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { HourGrid } from '@/widgets/pickers/HourGrid';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { isFree } from './slots';
import type { Booking } from './useBooking';

export function BookingSheet({ booking, button }: { booking: Booking; button: string }) {
  const { days, close } = booking;
  const tiles = booking.slots.map((slot) => {
    const { hour, statusLabel } = slot;
    const chosen = hour === booking.hour;
    return { hour, label: `${hour}:00`, note: chosen ? undefined : statusLabel, chosen, disabled: !isFree(slot) };
  });
  return (
    <BottomSheet visible={booking.visible} close={close} style={styles.sheet}>
      <Text role="heading" style={CommonStyles.modalTitle}>
        预约信息
      </Text>
      <IconButton icon={xIcon} color={palette.info} style={styles.close} aria-label="关闭" onPress={close} />
      {days.length > 0 && (
        <TopTabStrip scrollEnabled tabs={days} index={booking.dayIndex} onIndexChange={booking.chooseDay} />
      )}
      <ScrollView contentContainerStyle={styles.hours}>
        <HourGrid tiles={tiles} onPress={booking.toggleHour} />
        {!days.length && <Text style={styles.none}>暂无预约信息</Text>}
      </ScrollView>
      <GradientButton text={button} style={styles.button} onPress={booking.book} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '70%' },
  close: { position: 'absolute', top: 8, right: 8 },
  hours: { padding: 16 },
  none: { marginTop: 24, fontSize: 14, textAlign: 'center', color: palette.textLight },
  button: { marginHorizontal: 16, marginVertical: 12 },
});
