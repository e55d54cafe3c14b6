import type { LocalFile } from './fileBody';

const picked = new Map<string, Blob>();

/**
 * The address of a file that the user has given to the page. It stays valid as long as the page: a form may show the
 * file until it is sent. The files themselves lie on the user's disk.
 */
export function addressOf(file: Blob): string {
  const uri = URL.createObjectURL(file);
  picked.set(uri, file);
  return uri;
}

export async function fileBody({ uri, name }: LocalFile): Promise<Blob> {
  const blob = picked.get(uri) ?? (await (await fetch(uri)).blob());
  return new File([blob], name, { type: blob.type });
}
