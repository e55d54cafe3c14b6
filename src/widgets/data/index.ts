// What most screens use. './areas', './transformFields' and './validation' stay out, so that only forms load them.
export * from './codes';
export * from './couriers';
export * from './records';
export * from './time';
