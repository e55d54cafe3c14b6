import { adminApi, api, type AdminApi, type AppApi } from './api';
import { config } from './config';
import { storage } from './storage';

declare global {
  var storage: typeof import('./storage').storage;
  var api: AppApi;
  var adminApi: AdminApi;
  var config: typeof import('./config').config;
}

// For the console and for scripts; the app's own code imports the modules.
Object.assign(globalThis, { storage, api, adminApi, config });
