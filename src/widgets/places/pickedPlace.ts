import { parseJson } from '../data';

/** A place that the user chose on the map page. */
export interface PickedPlace {
  poiname: string;
  poiaddress: string;
  cityname: string;
  /** Decimal degrees in the system of the Chinese map apps (GCJ-02). */
  latlng: { lat: number; lng: number };
}

/** Reads what the map page posts; anything but a whole place gives null. */
export function readPickedPlace(text: string): PickedPlace | null {
  const { poiname, poiaddress, cityname, latlng } = parseJson<Partial<PickedPlace>>(text, {});
  const { lat, lng } = latlng ?? {};
  const named = [poiname, poiaddress, cityname].every((part) => typeof part === 'string');
  if (!named || !Number.isFinite(lat) || !Number.isFinite(lng)) return null;
  return { poiname, poiaddress, cityname, latlng: { lat, lng } } as PickedPlace;
}
