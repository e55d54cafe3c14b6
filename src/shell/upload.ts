import { fileBody, type LocalFile } from '@/platform/fileBody';
import { config, ResponseCode } from './config';
import { hideLoading, showLoading } from './dialogs';
import { storage } from './storage';

/** Sends files to the file service, bypassing the API client: no failure is shown to the user. */
async function send(url: string, field: string, files: LocalFile[], title: string | null): Promise<unknown> {
  const token = await storage.find<string>({ key: 'token' });
  if (!token) return undefined;
  const loading = title === null ? undefined : showLoading({ title });
  try {
    const body = new FormData();
    for (const file of files) body.append(field, await fileBody(file));
    const headers = { Accept: 'application/json', Authorization: `Bearer ${token}` };
    const reply = await fetch(url, { method: 'POST', headers, body });
    const { code, value } = await reply.json();
    return reply.ok && code === ResponseCode.SUCCESS ? value : undefined;
  } catch {
    return undefined;
  } finally {
    if (loading !== undefined) hideLoading(loading);
  }
}

const TITLE = '图片上传中';

/** The URL of the stored file; undefined when it could not be stored. A `title` of null shows no spinner. */
export async function uploadFile(file: LocalFile, title: string | null = TITLE): Promise<string | undefined> {
  const url = await send(config.updateImage, 'file', [file], title);
  return typeof url === 'string' && url ? url : undefined;
}

/** The URLs of the stored files, in order, from one request. */
export async function uploadFiles(files: LocalFile[], title = TITLE): Promise<string[] | undefined> {
  const urls = await send(config.updateImages, 'files', files, title);
  return Array.isArray(urls) && urls.length ? urls : undefined;
}
