import { palette } from '../palette';
import { close, front, open, questions, type Button } from './state';

export interface ModalOptions {
  title?: string;
  content?: string;
  showCancel?: boolean;
  cancelText?: string;
  cancelColor?: string;
  confirmText?: string;
  confirmColor?: string;
  success?: (result: { confirm: boolean }) => void;
}

/** Asks the user to confirm. The phone's back key counts as the cancel button, or as the only one. */
export function showModal(options: ModalOptions) {
  const {
    cancelText = '取消',
    cancelColor = palette.text,
    confirmText = '确认',
    confirmColor = palette.primaryText,
  } = options;
  const answer = (confirm: boolean) => () => options.success?.({ confirm });
  const confirm = { text: confirmText, color: confirmColor, onPress: answer(true) };
  const cancel = { text: cancelText, color: cancelColor, onPress: answer(false) };
  open({
    kind: 'alert',
    title: options.title ?? '',
    message: options.content,
    buttons: options.showCancel === false ? [confirm] : [cancel, confirm],
  });
}

/** Shows something that only needs to be read: there is nothing to cancel. */
export const showNotice = (content: string, onRead?: () => void) =>
  showModal({ title: '温馨提示', content, showCancel: false, success: onRead });

/** Asks before something is done for good; returns whether the user agrees. */
export const confirmed = (content: string, options?: ModalOptions) =>
  new Promise<boolean>((answer) =>
    showModal({ title: '温馨提示', content, ...options, success: ({ confirm }) => answer(confirm) }),
  );

/** A plain alert with buttons of its own; the last one confirms. */
export function showAlert(title: string, message?: string, buttons: Button[] = [{ text: '确定' }]) {
  open({
    kind: 'alert',
    title,
    message,
    buttons: buttons.map((button, index) => ({
      color: index === buttons.length - 1 ? palette.primaryText : palette.text,
      ...button,
    })),
  });
}

/** The alert of a failed call. Calls tend to fail together, so a displayed or queued message isn't added again. */
export function showError(title: string, message: string, buttons?: Button[]) {
  const told = questions().some((item) => item.kind === 'alert' && item.title === title && item.message === message);
  if (!told) showAlert(title, message, buttons);
}

/** An action sheet; returns the index of the chosen option, or -1. */
export function chooseAction(options: string[], title?: string): Promise<number> {
  return new Promise((choose) => open({ kind: 'choice', title, options, choose }));
}

/** Covers the page in front, and no other, with a spinner until `hideLoading` takes the key that this returns. */
export const showLoading = ({ title }: { title?: string } = {}): number =>
  open({ kind: 'loading', title, screen: front.screen() });

export const hideLoading = (key: number): void => void close(key);

export interface ToastOptions {
  title: string;
  icon?: 'success' | 'fail';
  /** Seconds. */
  duration?: number;
}

let toast = 0;

/** Takes the place of the toast before it. */
export function showToast({ title, icon, duration = 2 }: ToastOptions) {
  close(toast);
  const key = open({ kind: 'toast', title, icon });
  toast = key;
  setTimeout(() => close(key), duration * 1000);
}
