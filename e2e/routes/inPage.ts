// These functions are sent to the page as text: they can use nothing else of this file.

/** How the server answers: as it is, never, or with success and no content. */
export type Replies = 'plain' | 'failing' | 'empty';

interface Scene {
  stored: object;
  replies: Replies;
}

declare global {
  var line: { replies: Replies; open: number; ended: number };
}

/** Starts the app afresh. In a frame: the browser's own work for a new page would take as long as the app's. */
export function start({ url, ...scene }: Scene & { url: string }) {
  const frame = Object.assign(document.createElement('iframe'), { src: url, name: JSON.stringify(scene) });
  frame.style.cssText = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0';
  document.body.replaceChildren(frame);
  return new Promise((loaded) => frame.addEventListener('load', () => loaded(undefined)));
}

/** Runs before the app: fills the phone's storage and puts itself between the app and the server. */
export function prepare() {
  if (window === top || parent !== top) return;
  const { stored, replies } = JSON.parse(window.name) as Scene;
  localStorage.clear();
  for (const [key, data] of Object.entries(stored)) localStorage.setItem(key, JSON.stringify({ data, expires: null }));
  const { chatToken } = (stored as { userDetail?: { chatToken?: string } }).userDetail ?? {};
  if (chatToken) localStorage.setItem('userDetail.chatToken', chatToken);

  // Chromium's emulated position doesn't reach a later frame of the same page.
  const coords = { latitude: 30.256, longitude: 120.1595 };
  navigator.geolocation.getCurrentPosition = (found) => found({ coords } as GeolocationPosition);

  globalThis.line = { replies, open: 0, ended: 0 };
  const send = fetch;
  window.fetch = async (url, options) => {
    if (!/\/(admin-)?api\//.test(String(url))) return send(url, options);
    line.open++;
    try {
      if (line.replies === 'failing') return new Response('<h1>502</h1>', { status: 502 });
      if (line.replies === 'empty') return Response.json({ code: '000000', message: '', value: null });
      const reply = await send(url, options);
      await reply.clone().text();
      return reply;
    } finally {
      line.open--;
      line.ended++;
    }
  };
}

/** What the screen in front shows once it has come to rest, or when the patience (in milliseconds) is over. */
export async function lookAtRest(patience: number) {
  const shown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true }) &&
    !element.closest('[aria-hidden=true], [role=alertdialog], [role=status]');
  const all = (selector: string) => [...document.querySelectorAll(selector)].filter(shown);
  const ownText = (element: Element) =>
    element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement
      ? element.value || element.placeholder
      : [...element.childNodes].map((node) => (node instanceof Text ? node.data : '')).join('');
  // A bar with a value tells how far something has got, such as a sale.
  const waiting = () => line.open > 0 || all('[role=progressbar]:not([aria-valuenow])').length > 0;

  // Counted in frames, which slow down with the machine: a reply may lead to the next call a render later.
  const latest = performance.now() + patience;
  let calm = 0;
  while (calm < 5 && performance.now() < latest) {
    const { ended } = line;
    await new Promise(requestAnimationFrame);
    calm = waiting() || line.ended !== ended || !all('#root [role], #root [dir]').length ? 0 : calm + 1;
  }

  const texts = all('body *').map(ownText);
  return {
    atRest: calm >= 5,
    path: location.pathname,
    /** Without the header's title. */
    texts: texts.filter((text) => text.trim() && text !== document.title),
    /** Pages of others and pictures that fill the width say something too. */
    media: all('iframe, video, img').filter((element) => element.clientWidth > innerWidth / 3).length,
    labels: all('[aria-label]').map((element) => element.ariaLabel ?? ''),
    controls: all(':is(a, button, [role=button], [role=link], [role=tab]):not([aria-disabled=true])').length,
    alert: document.querySelector('[role=alertdialog]')?.textContent,
  };
}
