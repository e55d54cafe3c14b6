/** External URLs are opened only when they are http or https. */
export const isWebUrl = (url: string): boolean => /^https?:\/\//i.test(url);
