import type { UserIdentity } from '@/shell/api/app/user';
import { ifKnown, type Source } from '@/widgets/data/known';
import { Regional } from '@/widgets/enums';
import type { LevelLine } from '../levels';

const names = {
  [Regional.VIP]: ['会员', 'VIP', '白金', '钻石'],
  [Regional.PARTNER]: ['合伙人', '主管', '经理', '总监'],
} as const;

/** How far the user has come on a line: the stops of its ladder, and the figures that promotion depends on. */
export function progressOn(line: LevelLine, identity: Source & { value?: UserIdentity | null }) {
  const prefix = line === Regional.VIP ? 'member' : 'partner';
  const count = (name: 'L1Number' | 'L2Number' | 'L3Number' | 'L4Grade') =>
    ifKnown(identity, identity.value?.[`${prefix}${name}`] || 0);
  const [first, second, third, fourth] = names[line];
  const direct = `${count('L1Number')}人`;
  return {
    stops: [
      { label: first, title: '' },
      { label: second, title: direct },
      { label: third, title: `${direct}+${count('L2Number')}${second}` },
      { label: fourth, title: `${direct}+${count('L3Number')}${third}` },
    ],
    figures: [
      { caption: `直推${first}`, value: direct },
      { caption: `帮扶${second}`, value: `${count('L2Number')}人` },
      { caption: `帮扶${third}`, value: `${count('L3Number')}人` },
      { caption: `晋级${fourth}`, value: `V${count('L4Grade')}` },
    ],
  };
}
