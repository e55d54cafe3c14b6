import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { CallOptions } from '@/shell/api/client';

const options: CallOptions = { cookies: true };

// There is one cookie for all captchas: it belongs to the picture that was asked for last.
let newest: object | undefined;

/** A captcha picture from its full URL. `options` go with the call that the captcha guards. */
export function useCaptcha(url: string) {
  const [image, setImage] = useState<string>();
  const loading = useRef(false);
  const mine = useRef({});

  /** One at a time, so that picture and cookie belong together. A failure shows nothing: a tap tries again. */
  const reload = useCallback(async () => {
    if (loading.current) return;
    loading.current = true;
    newest = mine.current;
    try {
      const reply = await fetch(url, { credentials: 'include' });
      const { value } = (await reply.json()) as { value?: string };
      if (value) setImage(`data:image/jpeg;base64,${value}`);
    } catch {
      // The displayed picture stays.
    }
    loading.current = false;
  }, [url]);

  useFocusEffect(
    useCallback(() => {
      if (newest !== mine.current) void reload();
    }, [reload]),
  );
  return { image, options, reload };
}
