import { useCallback, useState } from 'react';
import { ImagePreviewer } from '../media/ImagePreviewer';

/** The picture viewer with its state: render `previewer` anywhere on the screen. */
export function usePreviewer() {
  const [shown, setShown] = useState({ visible: false, urls: [] as string[], index: 0 });
  const open = useCallback((urls: string[], index = 0) => setShown({ visible: true, urls, index }), []);
  return {
    open,
    previewer: (
      <ImagePreviewer
        modalVisible={shown.visible}
        imaeDataUrl={shown.urls}
        currentImageIndex={shown.index}
        cancel={() => setShown({ ...shown, visible: false })}
      />
    ),
  };
}
