/** What `useLoad` gives, or the `list` of `usePagedList`. */
export type Source = { loading?: boolean; failed?: boolean } & ({ value: unknown } | { list?: readonly unknown[] });

/** Nothing has come yet, or its request has failed. A reply that is empty has come. */
export const isUnknown = (source: Source) =>
  !!(source.loading || source.failed) && ('value' in source ? source.value === undefined : !source.list?.length);

/** Stands for a balance, an income or a standing that isn't known: a 0 would tell people that they have none. */
export const UNKNOWN = '--';

export const ifKnown = <Figure>(source: Source, figure: Figure) => (isUnknown(source) ? UNKNOWN : figure);
