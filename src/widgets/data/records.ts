type Text = string | null | undefined;

/** Reads a field that holds JSON. What can't be read, or is of another kind than the fallback, gives the fallback. */
export function parseJson<Value>(text: Text, fallback: Value): Value {
  try {
    const value = JSON.parse(text || 'null');
    const fits = typeof value === typeof fallback && Array.isArray(value) === Array.isArray(fallback);
    return value !== null && (fits || fallback === null || fallback === undefined) ? value : fallback;
  } catch {
    return fallback;
  }
}

export function splitList(text: Text, by = ','): string[] {
  return typeof text === 'string' && text ? text.split(by) : [];
}

/**
 * For a save that writes every field: what the user hasn't changed must not undo what others have, and comes from the
 * `present` record. `known` is the form as it was loaded, then as it stood at saves without a reply: the server may have
 * taken them, so what the user has put back since is a change too.
 */
export function withPresent<Form extends object>(form: Form, known: Form[], present: Form): Form {
  const textOf = (one: Form, field: string) => JSON.stringify(one[field as keyof Form]);
  const isChanged = (field: string) => known.some((one) => textOf(one, field) !== textOf(form, field));
  return { ...present, ...Object.fromEntries(Object.entries(form).filter(([field]) => isChanged(field))) };
}

/** The chosen values of a variant, which the server joins with "@". */
export function specLabel(specValues: Text, joiner = ','): string {
  return splitList(specValues, '@').join(joiner);
}

/** An address in one line. `from` is the first area to name: 1 the province, 2 the city. */
export function addressLabel(mergerName: Text, address: Text, from: 1 | 2 = 1): string {
  return splitList(mergerName)
    .slice(from - 1, 4)
    .concat(address ?? '')
    .join('');
}

/** What a product has sold, with the head start that the platform gave it. */
export function soldCount(spu: { sales?: number | string | null; feature?: string | null }): number {
  const { fakeSales } = parseJson<{ fakeSales?: number | string }>(spu.feature, {});
  return (Number(spu.sales) || 0) + (Number(fakeSales) || 0);
}

/** An hour that can be booked, and for how many people. */
export interface HourSlot {
  h: number;
  c: number;
}

/** The weekdays (0 is Sunday) and hours at which a shop takes bookings. */
export function readSlots({ day, hour }: { day?: Text; hour?: Text }): { days: number[]; slots: HourSlot[] } {
  const days = parseJson<unknown[]>(day, []).map(Number);
  const slots = parseJson<(Partial<HourSlot> | null)[]>(hour, []).map((slot) => ({
    h: Number(slot?.h ?? NaN),
    c: Number(slot?.c) || 0,
  }));
  return {
    days: days.filter((number) => Number.isInteger(number) && number >= 0 && number <= 6),
    slots: slots.filter(({ h }) => Number.isInteger(h) && h >= 0 && h <= 23),
  };
}
