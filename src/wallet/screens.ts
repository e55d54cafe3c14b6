// Makes this a module until it exports its first screen.
export {};

// Wallet and withdrawal

// Ledgers

// Rewards
