import type { LocalFile } from './fileBody';

const picked = new Map<string, Blob>();

/**
 * An object URL for a file that the user has picked. It is never revoked: a form may show the file until it is sent,
 * and the file itself stays on the user's disk.
 */
export function objectUrlOf(file: Blob): string {
  const uri = URL.createObjectURL(file);
  picked.set(uri, file);
  return uri;
}

export async function fileBody({ uri, name }: LocalFile): Promise<Blob> {
  const blob = picked.get(uri) ?? (await (await fetch(uri)).blob());
  return new File([blob], name, { type: blob.type });
}
