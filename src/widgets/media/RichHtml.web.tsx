import { createElement, useMemo, type CSSProperties, type ReactNode } from 'react';
import { openWeb } from '@/platform/web';
import { isWebUrl } from '@/platform/webUrl';
import { palette } from '@/shell/palette';
import type { RichHtmlProps } from './RichHtml';

// The parser only reads: what is rendered is rebuilt from these tags, attributes and styles. Whatever else the HTML
// holds, such as scripts, event attributes and fixed positions, has no way into the page.
const words = (text: string) => new Set(text.split(' '));
const kept = words(
  'a b blockquote br caption code col colgroup dd del div dl dt em figcaption figure h1 h2 h3 h4 h5 h6 hr i img ins li ' +
    'mark ol p pre s small span strong sub sup table tbody td tfoot th thead tr u ul',
);
/** Not even their text is shown. Other tags that aren't kept are replaced by their children. */
const dropped = words(
  'audio base canvas embed frame frameset head iframe link math meta noembed noframes noscript object script select style ' +
    'svg template textarea title video',
);
const empty = words('br col hr img');
const tableParts = words('colgroup table tbody tfoot thead tr');
const styleNames =
  /^(color|background-color|display|width|font-(size|style|weight)|text-(align|indent|decoration.*)|vertical-align|white-space|list-style-type|(margin|padding)-\w+|border-.*(width|style|color|radius|collapse|spacing))$/;

function styleOf(element: HTMLElement): CSSProperties {
  const { style } = element;
  const names = Array.from(style).filter((name) => styleNames.test(name));
  return {
    ...Object.fromEntries(
      names.map((name) => [
        name.replace(/-(\w)/g, (_, letter: string) => letter.toUpperCase()),
        style.getPropertyValue(name),
      ]),
    ),
    maxWidth: '100%',
    boxSizing: 'border-box',
    lineHeight: 'max(20px, 1.4em)',
  };
}

function propsOf(element: HTMLElement, tag: string): Record<string, unknown> | null {
  const style = styleOf(element);
  const attribute = (name: string) => element.getAttribute(name) ?? undefined;
  if (tag === 'img') {
    const src = attribute('src')?.trim().replace(/^\/\//, 'https://') ?? '';
    if (!isWebUrl(src) && !/^data:image\//i.test(src)) return null;
    const [width, height] = [attribute('width'), attribute('height')];
    return {
      src,
      alt: attribute('alt') ?? '',
      width,
      height,
      style: { ...style, height: 'auto', verticalAlign: 'top' },
    };
  }
  if (tag === 'a') {
    const url = attribute('href')?.trim() ?? '';
    if (!isWebUrl(url)) return { style };
    const onClick = (event: Event) => {
      event.preventDefault();
      openWeb(url);
    };
    return { href: url, rel: 'noopener noreferrer', onClick, style: { color: palette.primaryText, ...style } };
  }
  if (tag === 'td' || tag === 'th') return { style, colSpan: attribute('colspan'), rowSpan: attribute('rowspan') };
  return { style };
}

function draw(parent: Node): ReactNode[] {
  return Array.from(parent.childNodes, (node, key) => {
    if (node.nodeType === Node.TEXT_NODE) {
      const blankInTable = tableParts.has(parent.nodeName.toLowerCase()) && !node.textContent?.trim();
      return blankInTable ? null : node.textContent;
    }
    const tag = node.nodeName.toLowerCase();
    if (node.nodeType !== Node.ELEMENT_NODE || dropped.has(tag)) return null;
    if (!kept.has(tag)) return draw(node);
    const props = propsOf(node as HTMLElement, tag);
    return props && createElement(tag, { key, ...props }, ...(empty.has(tag) ? [] : draw(node)));
  });
}

export function RichHtml({ html, width }: RichHtmlProps) {
  const content = useMemo(() => draw(new DOMParser().parseFromString(html, 'text/html').body), [html]);
  return (
    <div
      style={{
        width,
        overflowX: 'auto',
        overflowWrap: 'anywhere',
        fontSize: 14,
        lineHeight: '20px',
        color: palette.text,
      }}
    >
      {createElement('div', null, ...content)}
    </div>
  );
}
