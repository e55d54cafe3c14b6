// Makes this a module until it exports its first screen.
export {};

// Application form

// Introduction, status and certificates

// Settings

// Customers

// Bookings and registrations
