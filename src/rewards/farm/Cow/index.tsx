import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import { config } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { isUnknown, UNKNOWN } from '@/widgets/data/known';
import { CowAfterAction, FarmTypeEnum } from '@/widgets/enums/farm';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { ArticleSheet } from '@/widgets/popups/ArticleSheet';
import { farmFile } from '../pictures';
import { FarmExchangePopup } from '../popups/FarmExchangePopup';
import { FarmMailPopup } from '../popups/FarmMailPopup';
import { FarmRankPopup } from '../popups/FarmRankPopup';
import { FarmTaskPopup } from '../popups/FarmTaskPopup';
import { usePanels } from '../popups/usePanels';
import { GameButton, PLANK } from '../scene/GameButton';
import { GameFrame, type MenuEntry } from '../scene/GameFrame';
import { Scenery } from '../scene/Scenery';
import type { Speaker } from '../scene/SpeechBubble';
import { CowDressPopup } from './CowDressPopup';
import { CowFigure, cowPictures } from './CowFigure';
import { useDress } from './dress';
import { useFeeding } from './useFeeding';

type Panel = 'mail' | 'rank' | 'dress' | 'rules' | 'tasks' | 'exchange';

const type = FarmTypeEnum.COW;
const menu: MenuEntry<Panel>[] = [
  { panel: 'mail', label: '信箱', picture: 'farm-menu1.png' },
  { panel: 'rank', label: '排行', picture: 'farm-menu2.png' },
  { panel: 'dress', label: '装扮', picture: 'farm-menu3.png' },
  { panel: 'rules', label: '规则', picture: 'farm-rule.png' },
];
const art = {
  milk: 'milk.png',
  grass: 'grass.png',
  orchard: 'orchard.png',
  tasks: 'cow-task.png',
  exchange: 'milk-exchange.png',
};
const pictures = [...menu.map(({ picture }) => picture), ...Object.values(art), ...cowPictures, PLANK];

/** The ranch: grass becomes milk, and milk becomes goods. */
export function Cow() {
  // Tasks are done on other screens: their grass is there when the player comes back.
  const ranch = useLoad(() => api.getCowDetail(), [], { onFocus: true });
  const { value, loading, failed, reload, set } = ranch;
  useRefreshFlag(reload);
  const { cowLevel, historyMilk, currentMilk, grass } = value?.farmUser ?? {};
  const unknown = isUnknown(ranch);
  const none = unknown ? UNKNOWN : 0;
  const { open, panel } = usePanels<Panel>();
  const { dressList, handleDress } = useDress(value?.cow?.decorate);
  const voice = useRef<Speaker>(null);
  const { eating, handleEat } = useFeeding({
    grass: grass ?? 0,
    onStart: () => voice.current?.say(CowAfterAction, 10_000),
    onLoaded: set,
  });

  return (
    <Scenery
      background="farm-bg.png"
      backgroundStyle={styles.background}
      pictures={[...pictures, ...dressList.map(({ img }) => img)].map(farmFile)}
      waiting={loading}
    >
      <GameFrame
        level={cowLevel ?? none}
        score={`牛奶值 ${historyMilk ?? none}`}
        menu={menu}
        unread={value?.unreadNumber}
        onOpen={open}
        onRetry={failed ? reload : undefined}
        bar={
          <>
            <GameButton picture={art.orchard} text="我的果园" onPress={() => NavigationService.navigate('Tree')} />
            <GameButton picture={art.tasks} text="领取任务" onPress={() => open('tasks')} />
            <GameButton picture={art.exchange} text="牛奶兑换" onPress={unknown ? reload : () => open('exchange')} />
          </>
        }
      >
        <CowFigure eating={eating} dressList={dressList} voice={voice} />
        <GameButton picture={art.milk} size={88} text={`${currentMilk ?? none}kg`} style={styles.milk} />
        <GameButton
          picture={art.grass}
          size={88}
          label="喂食"
          text={`${grass ?? none}kg`}
          style={styles.grass}
          onPress={unknown ? reload : handleEat}
        />
      </GameFrame>
      <FarmMailPopup {...panel('mail')} type={type} onRead={value?.unreadNumber ? reload : undefined} />
      <FarmRankPopup {...panel('rank')} type={type} />
      <CowDressPopup {...panel('dress')} list={dressList} handleDress={handleDress} ranch={ranch} />
      <FarmTaskPopup {...panel('tasks')} type={type} />
      <FarmExchangePopup {...panel('exchange')} purse={{ type, currentMilk: currentMilk ?? 0 }} onDone={reload} />
      <ArticleSheet {...panel('rules')} place="bottom" title="牧场规则" id={config.cowRule} />
    </Scenery>
  );
}

const styles = StyleSheet.create({
  background: { top: '-20%', height: '120%' },
  milk: { position: 'absolute', left: 10, bottom: '15%' },
  grass: { position: 'absolute', right: 10, bottom: '15%' },
});
