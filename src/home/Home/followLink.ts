import { miniNavigate } from '@/shell/links';

/** Of a banner or an icon. A link to the home page leads nowhere: we are there. */
export function followLink(url: string | null | undefined) {
  if (!url?.includes('/home/index')) miniNavigate(url);
}
