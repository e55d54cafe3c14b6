import { showAlert } from '@/shell/dialogs';
import type { Permission } from './permissionRequest';

/** A machine without a camera or microphone has refused nothing. */
async function media(constraints: MediaStreamConstraints): Promise<boolean> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(constraints);
    for (const track of stream.getTracks()) track.stop();
    return true;
  } catch (error) {
    return (error as Error).name !== 'NotAllowedError';
  }
}

export const request: Record<Permission, () => Promise<boolean>> = {
  location: () =>
    new Promise((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve(true),
        ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
        { maximumAge: Infinity, timeout: 15_000 },
      ),
    ),
  camera: () => media({ video: true }),
  microphone: () => media({ audio: true }),
};

/** No page may open the browser's settings. */
export const openSettings = () => showAlert('提示', '请点击浏览器地址栏左侧的图标，在网站设置中允许');
