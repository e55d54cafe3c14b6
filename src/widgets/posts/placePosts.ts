import type { BlogFeature, BlogPost } from '@/shell/api/app/blog';
import { DecimalMath } from '@/shell/money';
import { parseJson } from '../data/records';

const EDGE = 14;
const GAP = 14;
const BELOW = 16;
/** Title and author under the cover: the same on every card. */
export const CAPTION = 88;

export interface PlacedPost {
  post: BlogPost;
  left: number;
  top: number;
  width: number;
  coverHeight: number;
}

/** Puts each post into the column whose covers are shorter so far. More posts never move those before them. */
export function placePosts(posts: BlogPost[], windowWidth: number): { cards: PlacedPost[]; height: number } {
  const width = (windowWidth - GAP) / 2 - EDGE;
  const first = { left: EDGE, covers: 0, bottom: 0 };
  const second = { left: EDGE + width + GAP, covers: 0, bottom: 0 };
  const cards = posts
    .filter(({ id }) => id)
    .map((post) => {
      const given = Number(parseJson<BlogFeature>(post.feature, {}).height);
      const percent = given > 0 ? given : 100;
      const coverHeight = DecimalMath.mul(DecimalMath.div(percent, 100), width);
      const column = first.covers > second.covers ? second : first;
      const top = column.bottom;
      column.covers += percent;
      column.bottom += coverHeight + CAPTION + BELOW;
      return { post, left: column.left, top, width, coverHeight };
    });
  return { cards, height: Math.max(first.bottom, second.bottom) };
}
