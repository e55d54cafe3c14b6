import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Animated } from 'react-native';
import { api } from '@/shell/api';
import type { LotteryPrize } from '@/shell/api/app/lottery';
import { hideLoading, showLoading, showModal, showToast } from '@/shell/dialogs';
import { loadUser } from '@/shell/session';
import { parseJson } from '@/widgets/data';
import { CoinProductTypeEnum } from '@/widgets/enums';
import { markChanged, useLoad, useSubmit } from '@/widgets/hooks';
import { cells } from './Board';

const ROUNDS = 4;
const STEP = 100;
const REST = 500;

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));
const tell = (content: string) => showModal({ title: '温馨提示', content });

async function loadLottery(isInFront: () => boolean) {
  const { lottery, count } = (await api.getLotteryByType({ type: CoinProductTypeEnum.NINE_LOTTERY })) ?? {};
  if (!lottery) {
    if (isInFront()) tell('暂无活动');
    return null;
  }
  const prizes = parseJson<LotteryPrize[]>(lottery.setting, [])
    .filter(Boolean)
    .sort((a, b) => a.sorts - b.sorts)
    .slice(0, cells.length);
  return { ...lottery, prizes, drawn: count ?? 0 };
}

/** The server draws; the board only shows the way to its result. */
export function useLottery() {
  const navigation = useNavigation();
  const { value: lottery, change, failed, reload } = useLoad(() => loadLottery(navigation.isFocused), []);
  // An animated value, so that its steps re-render nothing.
  const [highlight] = useState(() => new Animated.ValueXY());
  /** Where the highlight stops; a prize that isn't on the board leaves it as it was. */
  const target = useRef(2);
  const [prize, setPrize] = useState<LotteryPrize | null>(null);

  async function run() {
    const last = ROUNDS * cells.length + target.current;
    for (let step = 0; step <= last; step++) {
      if (step === last || navigation.isFocused()) highlight.setValue(cells[step % cells.length]!);
      await pause(STEP);
    }
    await pause(REST);
  }

  const [draw] = useSubmit(async () => {
    if (!lottery || (lottery.limitCount > 0 && lottery.drawn >= lottery.limitCount)) return tell('抽奖次数已达到上限');
    setPrize(null);
    // Only the request is covered: the highlight's run is there to be watched.
    const cover = showLoading();
    const won = await api.createLotteryRecord({ lotteryId: lottery.id }).finally(() => {
      hideLoading(cover);
      // Also after a failure: only the reply may have been lost, and the points be spent.
      void loadUser();
      markChanged();
    });
    change(() => ({ ...lottery, drawn: lottery.drawn + 1 }));
    const cell = lottery.prizes.findLastIndex(({ index }) => index === won?.index);
    if (cell >= 0) target.current = cell;
    if (navigation.isFocused()) await run();
    setPrize(won);
    if (won && !navigation.isFocused()) showToast({ title: `恭喜您抽中${won.prizeName}`, icon: 'success' });
  });

  return {
    board: { prizes: lottery?.prizes ?? [], costCoin: lottery?.costCoin, highlight, onDraw: () => void draw() },
    popup: { prize, close: () => setPrize(null) },
    failed,
    reload,
  };
}
