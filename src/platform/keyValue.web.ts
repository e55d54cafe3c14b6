import type { KeyValue } from './keyValue';

// Browsers have no encrypted store for a page; both kinds go to `localStorage`.
export const plainStore: KeyValue = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
};
export const secretStore = plainStore;
export const forgetLastInstallation = async () => {};
