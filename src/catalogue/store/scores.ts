import { DecimalMath } from '@/shell/money';

const PEERS = 4.5;

/** By how many per cent a score lies above that of a store's peers. */
export function leadOverPeers(score: number | undefined): string {
  const lead = DecimalMath.mul(100, DecimalMath.div(DecimalMath.sub(score, PEERS), PEERS));
  return lead > 0 ? lead.toFixed(2) : '0';
}
