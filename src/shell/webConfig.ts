import { api } from './api';

/** The settings that the operators change at run time, by name. */
export async function getWebConfig(): Promise<Record<string, string>> {
  const rows = await api.getWebConfigList();
  if (!Array.isArray(rows)) throw new Error('no web configuration');
  return Object.fromEntries(rows.map(({ name, value }) => [name, value]));
}
