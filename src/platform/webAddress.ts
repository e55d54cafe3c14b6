/** External URLs are opened only when they are http or https. */
export const isWebAddress = (url: string): boolean => /^https?:\/\//i.test(url);
