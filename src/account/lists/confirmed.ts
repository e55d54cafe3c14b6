import { showModal } from '@/shell/dialogs';

/** Asks before something is deleted; answers whether the user agrees. */
export const confirmed = (content: string) =>
  new Promise<boolean>((answer) =>
    showModal({ title: '温馨提示', content, success: ({ confirm }) => answer(confirm) }),
  );
