// Browsers refuse to lock the orientation, and a page has no status bar.
export const screenTurns: boolean = false;

export function setLandscape(_on: boolean) {}
