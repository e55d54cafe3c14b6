import type { Mounted } from '../../endpoints';

/** Refuses the calls of everybody but a signed-in operator. */
export const forOperators = (group: Mounted[]): Mounted[] =>
  group.map((mounted) => ({ ...mounted, handler: (data, call) => call.operator && mounted.handler(data, call) }));
