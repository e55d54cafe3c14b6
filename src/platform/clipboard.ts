import { setStringAsync } from 'expo-clipboard';
import { showToast } from '@/shell/dialogs';

/** Copies a text and says so; with an empty `toast` it says nothing. Returns whether it worked. */
export async function copyText(text: string, toast = '复制成功'): Promise<boolean> {
  const copied = await setStringAsync(text).catch(() => false);
  if (!copied) showToast({ title: '复制失败', icon: 'fail' });
  else if (toast) showToast({ title: toast, icon: 'success' });
  return copied;
}
