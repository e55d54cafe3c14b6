import type { ReactNode } from 'react';
import { pickVideo } from '@/platform/pictures';
import { uploadFiles } from '@/shell/upload';
import { useSubmit } from '../hooks/useSubmit';
import { VideoPreview } from '../media/VideoPreview';
import { AddTile, Attached } from './attachments';

interface Props {
  url?: string;
  /** Called with the URL of the uploaded video, or undefined when the user deletes it. */
  onChange: (url?: string) => void;
  size?: number;
  /** An add tile of the caller's own. */
  children?: ReactNode;
}

/** The field of a form that takes one video. */
export function VideoField({ url, onChange, size = 100, children }: Props) {
  const [submit] = useSubmit(async () => {
    const file = await pickVideo();
    const urls = file && (await uploadFiles([file], '视频上传中'));
    if (urls) onChange(urls[0]);
  });
  return url ? (
    <Attached size={size} label="删除视频" onDelete={() => onChange()}>
      <VideoPreview videoUrl={url} size={size} />
    </Attached>
  ) : (
    <AddTile size={size} label="添加视频" onPress={submit}>
      {children}
    </AddTile>
  );
}
