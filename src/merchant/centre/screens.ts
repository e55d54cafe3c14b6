// Makes this a module until it exports its first screen.
export {};

// Login and home

// Orders

// After-sales and write-off

// Wallet

// Clerks and indicators
