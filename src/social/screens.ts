// Makes this a module until it exports its first screen.
export {};

// Chat

// Messages

// Live rooms

// Anchors

// Personal page and videos

// Product selection
