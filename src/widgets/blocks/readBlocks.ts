import type { BlockFeature, CustomPageBlock } from '@/shell/api/app/web';
import { parseJson } from '../data';

export type Block = CustomPageBlock & BlockFeature & { width: number };

/** Parses the look of each block from its `feature`. A block that can't be read is left out, the others stay. */
export function readBlocks(blocks: CustomPageBlock[] | null | undefined): Block[] {
  return (blocks ?? []).flatMap((block) => {
    const { imageList, ...feature } = parseJson<BlockFeature>(block.feature, {});
    const width = Number(feature.width);
    const pictures = Array.isArray(imageList) ? imageList.filter((one) => one?.image) : [];
    return width > 0 ? [{ ...block, ...feature, width, imageList: pictures }] : [];
  });
}
