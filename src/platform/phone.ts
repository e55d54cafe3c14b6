import { Linking } from 'react-native';
import { showAlert, showToast } from '@/shell/dialogs';

/** Opens the dialler. */
export async function dialPhone(number?: string): Promise<void> {
  if (!number) return;
  const url = `tel:${number}`;
  try {
    if (await Linking.canOpenURL(url)) await Linking.openURL(url);
    else showAlert('提示', `您的设备不支持该功能，请手动拨打 ${number}`);
  } catch (error) {
    showToast({ title: `出错了：${error instanceof Error ? error.message : error}`, duration: 1.5 });
  }
}
