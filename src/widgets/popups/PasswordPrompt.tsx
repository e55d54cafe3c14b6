import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { GradientButton } from '../buttons/GradientButton';
import { IconButton } from '../buttons/IconButton';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { PriceLabel } from '../goods/PriceLabel';
import { xIcon } from '../icons/x';
import { CenterModal } from './CenterModal';

interface Props {
  visible: boolean;
  close: () => void;
  /** What is to be paid. Without it the password confirms something else. */
  amount?: number;
  /** The caller says what is wrong with an empty password. */
  onSubmit: (password: string) => void;
  busy: boolean;
}

/** Asks for the security password before money leaves the account. */
export function PasswordPrompt({ visible, close, amount, onSubmit, busy }: Props) {
  const [password, setPassword] = useState('');
  const [shown, setShown] = useState(visible);
  const paying = amount !== undefined;
  if (visible !== shown) {
    setShown(visible);
    // Every payment asks again; a form that was refused lets one try again without retyping.
    if (visible && paying) setPassword('');
  }

  const submit = () => {
    if (!busy) onSubmit(password);
  };
  return (
    <CenterModal visible={visible} close={close}>
      <View style={styles.box}>
        <Text style={styles.title}>请输入安全密码</Text>
        {paying && (
          <IconButton icon={xIcon} color={palette.info} style={styles.close} aria-label="关闭" onPress={close} />
        )}
        {paying && <PriceLabel price={amount} size="large" style={styles.amount} />}
        <TextInput
          style={styles.input}
          aria-label="安全密码"
          placeholder="请输入安全密码"
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={submit}
          secureTextEntry
          autoFocus
        />
        <PlainTouchable
          role="link"
          style={styles.link}
          onPress={() => {
            close();
            NavigationService.navigate('PayPassword');
          }}
        >
          <Text style={styles.linkText}>设置安全密码</Text>
        </PlainTouchable>
        <View style={styles.buttons}>
          {!paying && (
            <PlainTouchable style={styles.cancel} onPress={close}>
              <Text style={styles.cancelText}>取消</Text>
            </PlainTouchable>
          )}
          <GradientButton text={paying ? '支付' : '确认'} onPress={submit} disabled={busy} style={styles.submit} />
        </View>
      </View>
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  box: { padding: 24, paddingBottom: 16 },
  title: { fontSize: 18, lineHeight: 24, fontWeight: '600', textAlign: 'center' },
  close: {
    position: 'absolute',
    top: 4,
    right: 4,
  },
  amount: { alignSelf: 'center', marginTop: 12 },
  input: {
    height: 44,
    marginTop: 16,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderRadius: 6,
    fontSize: 16,
    backgroundColor: palette.bgContent,
  },
  link: { alignSelf: 'flex-end', height: 40, justifyContent: 'center' },
  linkText: { fontSize: 14, color: palette.primary },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 4 },
  cancel: {
    flex: 1,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.bgContent,
  },
  cancelText: { fontSize: 16 },
  submit: { flex: 1 },
});
