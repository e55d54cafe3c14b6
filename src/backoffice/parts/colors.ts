/** The back office's own accent: chosen tabs, and the buttons of its sheets. */
export const BLUE = '#0065F6';
/** Amounts that were paid. */
export const PAID_RED = '#FF3D3D';
