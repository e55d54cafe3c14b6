// Makes this a module until it exports its first screen.
export {};

// Levels

// Team

// Income

// Regional agents

// Invitations and name card
