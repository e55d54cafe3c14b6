import type { VideoInfo } from '@/platform/VideoPlayer';
import type { BlogEdit, BlogFeature, BlogPost, BlogTag, LinkedProduct } from '@/shell/api/app/blog';
import { DecimalMath } from '@/shell/money';
import { parseJson, splitList } from '@/widgets/data';
import { BlogTypeEnum } from '@/widgets/enums';
import type { PickedPlace } from '@/widgets/places/pickedPlace';

type Place = Pick<BlogEdit, 'mergerName' | 'address' | 'latitude' | 'longitude'> & Pick<BlogFeature, 'cityName'>;

/** What the editor holds. */
export interface Draft {
  id?: number;
  /** The first is the cover. */
  pictures: string[];
  /** `info` is there once the preview has loaded the video. */
  video?: { url: string; info?: VideoInfo };
  title: string;
  content: string;
  tag?: Pick<BlogTag, 'id' | 'pid' | 'title'>;
  products: LinkedProduct[];
  place: Place;
}

export interface Size {
  width: number;
  height: number;
}

export function readDraft(post: BlogPost | null | undefined): Draft {
  if (!post) return { pictures: [], title: '', content: '', products: [], place: {} };
  const { mergerName, address, latitude, longitude } = post;
  return {
    id: post.id,
    pictures: splitList(post.imageList),
    video: post.video ? { url: post.video } : undefined,
    title: post.title ?? '',
    content: post.content ?? '',
    tag: post.secondTagId
      ? { id: post.secondTagId, pid: post.firstTagId, title: post.secondTagTitle ?? '' }
      : undefined,
    products: post.spuList ?? [],
    place: { mergerName, address, latitude, longitude, cityName: parseJson<BlogFeature>(post.feature, {}).cityName },
  };
}

export const placeOf = ({ poiname, poiaddress, cityname, latlng }: PickedPlace): Place => ({
  mergerName: poiname,
  address: poiaddress,
  cityName: cityname,
  latitude: latlng.lat,
  longitude: latlng.lng,
});

// A post holds up to nine pictures, or a video and at most its cover.
export const roomForPictures = ({ pictures, video }: Draft) => (video ? 1 : 9) - pictures.length;
export const takesVideo = ({ pictures, video }: Draft) => !video && pictures.length < 2;

/** Why it can't be published yet. */
export function faultOf({ pictures, video, title }: Draft) {
  if (!pictures.length && !video) return '请上传图片或视频';
  return title.trim() ? undefined : '请填写标题';
}

const percentOf = (size?: Size) =>
  (size && DecimalMath.mul(DecimalMath.div(size.height, size.width), 100)) || undefined;

/** A size that isn't known is left out: the feed then shows a square. */
export function requestOf(draft: Draft, auditStatus: number, coverSize?: Size): BlogEdit {
  const { id, pictures, video, title, content, tag, products } = draft;
  const { cityName, ...place } = draft.place;
  const feature: BlogFeature = {
    cityName: cityName || undefined,
    height: percentOf(coverSize) ?? percentOf(video?.info?.naturalSize),
    // A fresh recording of a browser has no end yet.
    duration: Number.isFinite(video?.info?.duration) ? video?.info?.duration : undefined,
  };
  return {
    id,
    firstTagId: tag?.pid ?? 0,
    secondTagId: tag?.id ?? 0,
    video: video?.url ?? '',
    type: video ? BlogTypeEnum.VIDEO : BlogTypeEnum.TEXT,
    auditStatus,
    feature: JSON.stringify(feature),
    ...place,
    spuIds: products.map((product) => product.id),
    title,
    content,
    coverImage: pictures[0] ?? '',
    imageList: pictures.join(),
  };
}
