import { lazy, Suspense } from 'react';
import { api } from '@/shell/api';
import type { SpuDetail } from '@/shell/api/app/product';
import { useStore } from '@/shell/store';
import { jpegUrl, splitList } from '@/widgets/data';
import { useLoad } from '@/widgets/hooks';

const SharePanel = lazy(async () => ({ default: (await import('@/widgets/sharing/SharePanel')).SharePanel }));

export function ProductShare({ spu, visible, close }: { spu: SpuDetail; visible: boolean; close: () => void }) {
  const user = useStore((state) => state.user);
  const { value } = useLoad(() => api.createProductShareQrcode({ spuId: spu.id }), [spu.id]);
  return (
    <Suspense>
      <SharePanel
        visible={visible}
        handleClose={close}
        spu={spu}
        user={user}
        title={spu.name}
        image={splitList(spu.imageList)[0]}
        price={spu.minPrice}
        qrCode={jpegUrl(value)}
        textTwo="免单直播裂变，颠覆传统"
      />
    </Suspense>
  );
}
