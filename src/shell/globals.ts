import { adminApi, api } from './api';
import { config } from './config';
import { storage } from './storage';

/** For the console and for scripts. Unknown to the compiler, so that code which forgets an import doesn't compile. */
export const publishGlobals = () => Object.assign(globalThis, { storage, api, adminApi, config });
