import { useEffect, useEffectEvent, useRef } from 'react';
import type { WebPageProps } from './web';
import { isWebUrl } from './webUrl';

export function openWeb(url: string) {
  if (isWebUrl(url)) window.open(url, '_blank', 'noopener');
}

export function WebPage({ url, onMessage }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const receive = useEffectEvent((event: MessageEvent) => {
    if (event.source === frame.current?.contentWindow && typeof event.data === 'string') onMessage?.(event.data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  if (!isWebUrl(url)) return null;
  return (
    <iframe ref={frame} src={url} title="网页" sandbox="allow-scripts allow-forms" style={{ flex: 1, border: 0 }} />
  );
}
