import { showNotice } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { leave } from '@/widgets/navigation/leave';

/** Ends a form: says that it has been sent, and closes it once the user has read that. */
export const tellAndLeave = (navigation: ScreenProps['navigation'], content = '提交成功') =>
  showNotice(content, () => leave(navigation));
