/** The colour of the pages about an anchor's rights. */
export const ACCENT = '#7A9758';
