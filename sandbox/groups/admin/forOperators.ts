import type { Mounted } from '../../endpoints';

const signingIn = ['captcha', 'login'];

/** Refuses the call of everybody but a signed-in operator, unless it serves to sign in. */
export const forOperators = (mounted: Mounted): Mounted =>
  signingIn.includes(mounted.name)
    ? mounted
    : { ...mounted, handler: (data, call) => call.operator && mounted.handler(data, call) };
