import { showModal } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';

/** Ends a form: says that it has been sent, and closes it once the user has read that. */
export const tellAndLeave = (navigation: ScreenProps['navigation'], content = '提交成功') =>
  showModal({
    title: '温馨提示',
    content,
    showCancel: false,
    success: () => navigation.isFocused() && navigation.goBack(),
  });
