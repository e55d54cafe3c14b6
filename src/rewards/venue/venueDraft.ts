import type { Venue, VenueForm } from '@/shell/api/app/meeting';
import type { Id } from '@/shell/api/endpoint';
import { formatTime } from '@/widgets/data';

/** A venue while it is edited: its area is one list of codes. */
export interface VenueDraft extends Omit<VenueForm, 'province' | 'city' | 'area'> {
  limitCount: string;
  codes: Id[];
}

export const venueTime = (time: Date | number) => formatTime(time, 'yyyy-M-d h:m:00');

export function newDraft(now: number): VenueDraft {
  return {
    title: '',
    description: '',
    verifyUserPhone: '',
    limitCount: '',
    startTime: venueTime(now),
    endTime: venueTime(now),
    startValue: now,
    endValue: now,
    mainImage: '',
    address: '',
    codes: [110000, 110100, 110101],
  };
}

export function draftOf(venue: Venue): VenueDraft {
  const { id, mergerName, longitude, latitude, startValue, endValue } = venue;
  return {
    id,
    title: venue.title ?? '',
    description: venue.description ?? '',
    verifyUserPhone: venue.verifyUserPhone ?? '',
    limitCount: String(venue.limitCount ?? ''),
    startTime: venue.startTime ?? '',
    endTime: venue.endTime ?? '',
    startValue,
    endValue,
    mainImage: venue.mainImage ?? '',
    address: venue.address ?? '',
    longitude,
    latitude,
    mergerName,
    codes: [venue.province, venue.city, venue.area].flatMap((code) => code || []),
  };
}

/** The names that the server has joined go back only with the area that they belong to. */
export function requestOf({ codes, mergerName, ...draft }: VenueDraft, before: VenueDraft): VenueForm {
  const [province, city, area] = codes;
  return { ...draft, province, city, area, ...(codes.join() === before.codes.join() && { mergerName }) };
}
