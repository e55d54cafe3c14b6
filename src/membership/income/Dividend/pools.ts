import type { IdentityDividendRate, IdentityDividendStat } from '@/shell/api/app/user';
import { DecimalMath } from '@/shell/money';
import { UserLevelEnum } from '@/widgets/enums';
import { dividendTypeOf, levelName, levelOfDividend, lineOf, type LevelLine } from '../../levels';

/** The levels that have a dividend: the setting that holds the rate, and the title of the day records' tab. */
const ladder = [
  { level: UserLevelEnum.MEMBER_L2, setting: 'MEMBER_DIVIDENDS_1_RATE', title: 'VIP分红' },
  { level: UserLevelEnum.MEMBER_L3, setting: 'MEMBER_DIVIDENDS_2_RATE', title: '白金分红' },
  { level: UserLevelEnum.MEMBER_L4, setting: 'MEMBER_DIVIDENDS_3_RATE', title: '钻石分红' },
  { level: UserLevelEnum.PARTNER_L2, setting: 'PARTNER_DIVIDENDS_1_RATE', title: '主管分红' },
  { level: UserLevelEnum.PARTNER_L3, setting: 'PARTNER_DIVIDENDS_2_RATE', title: '总裁分红' },
  { level: UserLevelEnum.PARTNER_L4, setting: 'PARTNER_DIVIDENDS_3_RATE', title: '董事分红' },
].map((rung) => ({ ...rung, type: dividendTypeOf(rung.level), line: lineOf(rung.level) }));

export const dayTabsOf = (line: LevelLine) => ladder.filter((rung) => rung.line === line);

interface Choice {
  line: LevelLine;
  /** Position among the identity tabs. */
  tab: number;
  /** The user's level on the line, and their overall one. */
  lineLevel: number;
  overallLevel: number;
}

/** The identities that the user holds on a line. They stack: the chosen one brings the rows of all below it. */
export function poolsFor(rates: IdentityDividendRate[], stats: IdentityDividendStat[], choice: Choice) {
  const percents = rates.flatMap(({ name, value }) =>
    ladder.filter(({ setting }) => setting === name).map((rung) => ({ ...rung, percent: DecimalMath.mul(value, 100) })),
  );
  const pools = stats
    .filter(({ incomeIdentityType }) => lineOf(levelOfDividend(incomeIdentityType)) === choice.line)
    .map(({ incomeIdentityType: type, ...stat }) => ({
      ...stat,
      type,
      title: levelName(levelOfDividend(type)),
      percent: percents.find((rate) => rate.type === type)?.percent ?? 0,
    }));
  const tabs = pools.filter(({ level }) => level <= choice.lineLevel);
  const upTo = tabs[choice.tab]?.type ?? 0;
  return {
    tabs,
    rates: percents.filter(
      ({ line, level, type }) => line === choice.line && level <= choice.overallLevel && type <= upTo,
    ),
    pools: pools.filter(({ type }) => type <= upTo),
  };
}
