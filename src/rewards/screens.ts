// Makes this a module until it exports its first screen.
export {};

// Malls

// Lottery and points

// Coupons and daily sign-in

// Farm

// Venues
