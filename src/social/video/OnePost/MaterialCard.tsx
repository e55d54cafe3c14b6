import { StyleSheet, View } from 'react-native';
import { copyText } from '@/platform/clipboard';
import { Image } from '@/platform/Image';
import { saveToAlbum } from '@/platform/pictures';
import { shareMiniProgram } from '@/platform/wechat';
import type { PostMaterial } from '@/shell/api/app/web';
import { art } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { splitList } from '@/widgets/data';
import { useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { sharePath } from './sharePath';

async function savePicture(url: string) {
  showToast((await saveToAlbum(url)) ? { title: '保存成功', icon: 'success' } : { title: '保存失败', icon: 'fail' });
}

interface Props {
  material: PostMaterial;
  inviteCode: string | null | undefined;
  onPicture: (urls: string[], index: number) => void;
  onPoster: () => void;
}

export function MaterialCard({ material, inviteCode, onPicture, onPoster }: Props) {
  const { title, spuId, image } = material;
  const pictures = splitList(material.imageList);
  const [save] = useSubmit(() => Promise.all(pictures.map(savePicture)));
  const [share] = useSubmit(() =>
    shareMiniProgram({ title, path: sharePath(material, inviteCode), thumbImageUrl: image }),
  );
  const actions = { 复制文本: () => void copyText(title), 保存图片: save, 生成海报: onPoster };

  return (
    <Card role="article" style={styles.card}>
      <Text style={styles.title}>{title}</Text>
      {!!spuId && (
        <PlainTouchable style={styles.link} onPress={() => NavigationService.push('ProductDetail', { spuId })}>
          <Text style={styles.linkText}>查看关联商品</Text>
        </PlainTouchable>
      )}
      <View style={[styles.pictures, !spuId && styles.apart]}>
        {pictures.map((uri, index) => (
          <PlainTouchable
            key={index}
            aria-label={`查看第${index + 1}张图片`}
            onPress={() => onPicture(pictures, pictures.indexOf(uri))}
          >
            <Image source={{ uri }} resizeMode="stretch" style={styles.picture} />
          </PlainTouchable>
        ))}
      </View>
      <View style={styles.foot}>
        {Object.entries(actions).map(([text, act]) => (
          <PlainTouchable key={text} style={styles.action} onPress={act}>
            <Text>{text}</Text>
          </PlainTouchable>
        ))}
        <Text style={styles.shareTo}>分享到</Text>
        <PlainTouchable aria-label="分享到微信" style={styles.target} onPress={share}>
          <Image source={art('share-weixin')} style={styles.logo} />
        </PlainTouchable>
        <PlainTouchable aria-label="分享到朋友圈" style={styles.target} onPress={onPoster}>
          <Image source={art('share-friend')} style={styles.logo} />
        </PlainTouchable>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 4 },
  title: { fontSize: 16, lineHeight: 24 },
  link: { alignSelf: 'flex-start' },
  linkText: { fontSize: 14, lineHeight: 40, color: palette.primary },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  apart: { marginTop: 12 },
  picture: { width: 100, height: 100, borderRadius: 6, backgroundColor: palette.bgContent },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  action: { height: 44, paddingRight: 16, justifyContent: 'center' },
  shareTo: { flex: 1, textAlign: 'right', color: palette.textLight },
  target: { width: 36, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  logo: { width: 27, height: 27 },
});
