// Makes this a module until it exports its first screen.
export {};

// Editor

// Specifications

// List, prices, stock and media

// Figures

// Product selection
