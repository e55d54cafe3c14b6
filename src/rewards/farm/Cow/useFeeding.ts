import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { api } from '@/shell/api';
import type { CowDetail } from '@/shell/api/app/farm';
import { showToast } from '@/shell/dialogs';
import { useSubmit } from '@/widgets/hooks';

const MEAL = 8000;
const FULL_STORE = 100;

const refuse = (title: string) => showToast({ title, icon: 'fail' });

interface Ranch {
  grass: number;
  onStart: () => void;
  onLoaded: (detail: CowDetail | null) => void;
}

/** The cow eats, and is milked afterwards. A player who leaves before it has finished keeps the grass. */
export function useFeeding({ grass, onStart, onLoaded }: Ranch) {
  const [eating, setEating] = useState(false);
  const interrupt = useRef(() => {});
  useFocusEffect(useCallback(() => () => interrupt.current(), []));

  const finishesMeal = () =>
    new Promise<boolean>((answer) => {
      const timer = setTimeout(answer, MEAL, true);
      interrupt.current = () => {
        clearTimeout(timer);
        answer(false);
      };
    });

  async function look() {
    const detail = await api.getCowDetail();
    onLoaded(detail);
    return detail?.farmUser ?? {};
  }

  async function handleMilk() {
    const { currentMilk = 0, currentCowMilk = 0 } = await look();
    if (currentMilk >= FULL_STORE) return refuse('牛奶存储已上限');
    if (currentCowMilk <= 0) return refuse('牛奶挤完啦,快去喂食吧');
    await api.milking();
    showToast({ title: '挤奶成功', icon: 'success' });
    await look();
  }

  const [handleEat] = useSubmit(async () => {
    if (grass <= 0) return refuse('草料不够啦');
    setEating(true);
    onStart();
    try {
      if (!(await finishesMeal())) return;
      await api.eatGrass({ grass: Math.min(grass, 1) });
    } finally {
      setEating(false);
    }
    showToast({ title: '喂食成功', icon: 'success' });
    await handleMilk();
  });
  return { eating, handleEat };
}
