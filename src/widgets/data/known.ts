/** What `useLoad` gives, or the `list` of `usePagedList`. */
export type Source = { loading?: boolean; failed?: boolean } & ({ value: unknown } | { list?: readonly unknown[] });

/** Whether there is no value because it is still loading or has failed. An empty reply counts as known. */
export const isUnknown = (source: Source) =>
  !!(source.loading || source.failed) && ('value' in source ? source.value === undefined : !source.list?.length);

/** Stands for a balance, an income or a standing that isn't known: a 0 would tell people that they have none. */
export const UNKNOWN = '--';

export const ifKnown = <Figure>(source: Source, figure: Figure) => (isUnknown(source) ? UNKNOWN : figure);
