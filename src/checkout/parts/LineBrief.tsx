import { specLabel } from '@/widgets/data';
import type { Line } from './handedLine';
import { ProductBriefRow } from './ProductBriefRow';

/** The goods that a request or a review is about. */
export const LineBrief = ({ line, size }: { line: Line; size: number }) => (
  <ProductBriefRow img={line.image} name={line.productName} spec={specLabel(line.specValues)} imgSize={size} />
);
