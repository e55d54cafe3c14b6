// The words of the ranch and the orchard stay out, so that only the games load them: import './farm' there.
export * from './afterSale';
export * from './content';
export * from './goods';
export * from './live';
export * from './marketing';
export * from './order';
export * from './testAddresses';
export * from './user';
export * from './wallet';
export type { LabelList, Labels } from './labels';
