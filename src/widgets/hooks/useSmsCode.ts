import { useState } from 'react';
import { showToast } from '@/shell/dialogs';
import { useCountdown } from './useCountdown';
import { useSubmit } from './useSubmit';

/**
 * Requests an SMS code, and then no other for a while: `left` goes from `seconds` to 0 and is null when one may be
 * sent. `send` returns false when it has refused to send; like a failure, that starts nothing. The success toast is
 * shown here.
 */
export function useSmsCode(send: () => Promise<unknown>, seconds: number) {
  const [free, setFree] = useState<number | null>(null);
  const { left } = useCountdown(free);
  const [request] = useSubmit(async () => {
    if (left > 0 || (await send()) === false) return;
    setFree(Date.now() + (seconds + 1) * 1000);
    showToast({ title: '验证码发送成功', icon: 'success' });
  });
  return { left: left > 0 ? left - 1 : null, request };
}
