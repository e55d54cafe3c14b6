import { showAlert } from '@/shell/dialogs';
import { openSettings, request, type Permission } from './permissionRequest';

/** Asks for a permission; when it is refused, tells the user with these words why the app wants it. */
export async function askPermission(
  permission: Permission,
  { title, message }: { title: string; message: string },
): Promise<boolean> {
  const granted = await request[permission]().catch(() => false);
  if (!granted) showAlert(title, message, [{ text: '稍后再说' }, { text: '打开设置', onPress: openSettings }]);
  return granted;
}
