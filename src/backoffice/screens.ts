// Makes this a module until it exports its first screen.
export {};

// Home, settings and shops

// Goods

// Orders and after-sales
