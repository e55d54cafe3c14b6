import { useRef, useState } from 'react';
import { View } from 'react-native';
import { api } from '@/shell/api';
import type { PostMaterial } from '@/shell/api/app/web';
import { useStore } from '@/shell/store';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList } from '@/widgets/hooks';
import { reportUnlessTold } from '@/widgets/hooks/reportUnlessTold';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { PagedList } from '@/widgets/lists/PagedList';
import { PosterPanel } from '@/widgets/sharing/PosterPanel';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { MaterialCard } from './MaterialCard';
import { productOf } from './sharePath';

/** Texts and pictures that the platform has made ready for promoters to pass on. */
export function OnePost() {
  const user = useStore((state) => state.user);
  const materials = usePagedList(api.getOnePostPage);
  const [text, setText] = useState('');
  const search = () => void materials.reload({ name: text });
  const { open, previewer } = usePreviewer();

  const [poster, setPoster] = useState<{ image?: string; qrCode: string }>();
  const lastAsked = useRef(0);
  async function makePoster(material: PostMaterial) {
    const turn = ++lastAsked.current;
    const spuId = productOf(material);
    const code = await (spuId ? api.createProductShareQrcode({ spuId }) : api.getInviteQrcode()).catch(
      reportUnlessTold,
    );
    if (code && turn === lastAsked.current)
      setPoster({ image: material.image, qrCode: `data:image/jpeg;base64,${code}` });
  }

  return (
    <View style={CommonStyles.page}>
      <PagedList
        {...materials.list}
        paddingBottom={0}
        onRefresh={search}
        header={
          <SearchBox
            placeholder="搜索素材文案"
            style={CommonStyles.bg}
            value={text}
            onChange={setText}
            onSubmit={search}
          />
        }
        renderItem={({ item }) => (
          <MaterialCard
            material={item}
            inviteCode={user.detail.inviteCode}
            onPicture={open}
            onPoster={() => void makePoster(item)}
          />
        )}
      />
      {previewer}
      <PosterPanel
        visible={!!poster}
        handleClose={() => setPoster(undefined)}
        image={poster?.image}
        qrCode={poster?.qrCode ?? ''}
        user={user}
        textTwo="扫一扫禾悦，一夜暴富"
        bottomText="保存图片到手机相册后，将图片分享到您的圈子"
      />
    </View>
  );
}
