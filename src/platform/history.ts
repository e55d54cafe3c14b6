/** Phones have no history of pages: their back key goes to `useBackKey`. */
export const onHistoryMove =
  (_listener: () => void): (() => void) =>
  () => {};
