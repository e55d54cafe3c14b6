import type { AppointmentSetting } from '@/shell/api/app/product';
import { parseJson } from '@/widgets/data';

/** The URL of an event's own web page; empty when it has none. */
export function eventPageOf(setting: AppointmentSetting | null | undefined): string {
  const { url } = parseJson<{ url?: unknown }>(setting?.feature, {});
  return typeof url === 'string' ? url : '';
}
