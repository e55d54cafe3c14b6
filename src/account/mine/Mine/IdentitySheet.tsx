import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { showAlert } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { AppActions, dispatch, useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { AllIdentityTypeList, PayLoginTypeEnum } from '@/widgets/enums';
import { Gradient } from '@/widgets/layout/Gradient';
import { BottomSheet } from '@/widgets/popups/BottomSheet';

/** Lets the user act as somebody else; the merchant login checks them and switches. */
export function IdentitySheet({ visible, close }: { visible: boolean; close: () => void }) {
  const current = useStore((state) => state.user.detail.currentIdentity);

  function choose({ value, label }: (typeof AllIdentityTypeList)[number]) {
    if (value === current) return showAlert(`当前已是${label}身份`);
    dispatch(AppActions.updateNextPath('Mine'));
    NavigationService.navigate('BusinessLogin', { loginType: PayLoginTypeEnum.IDENTITY, title: label, value });
    close();
  }

  return (
    <BottomSheet visible={visible} close={close}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          选择您的身份
        </Text>
        <PlainTouchable style={styles.close} aria-label="关闭" onPress={close}>
          <Image source={art('close-icon')} style={styles.closeIcon} />
        </PlainTouchable>
      </View>
      <View style={styles.options}>
        {AllIdentityTypeList.map((option) => {
          const active = option.value === current;
          return (
            <PlainTouchable
              key={option.value}
              style={styles.touch}
              aria-selected={active}
              onPress={() => choose(option)}
            >
              <Gradient colors={active ? ['#FAAB8A', '#F73E79'] : ['#F8F8F8', '#F8F8F8']} style={styles.option}>
                <Text style={[styles.label, active && styles.active]}>{option.label}</Text>
              </Gradient>
            </PlainTouchable>
          );
        })}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: { height: 56, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: '600' },
  close: { position: 'absolute', right: 8, width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  closeIcon: { width: 20, height: 20 },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
  touch: { flexGrow: 1, flexBasis: '30%' },
  option: { height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 14, color: colors.textSecondary },
  active: { fontWeight: '600', color: colors.inverse },
});
