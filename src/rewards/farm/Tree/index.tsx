import { config } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { UNKNOWN } from '@/widgets/data/known';
import { FarmTypeEnum } from '@/widgets/enums/farm';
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
import { SaplingChoicePanel } from './SaplingChoicePanel';
import { cardPictures, TreeCards } from './TreeCards';
import { tools, TreeStage } from './TreeStage';
import { useOrchard } from './useOrchard';

type Panel = 'saplings' | 'rank' | 'mail' | 'rules' | 'tasks' | 'harvest';

const type = FarmTypeEnum.TREE;
const menu: MenuEntry<Panel>[] = [
  { panel: 'saplings', label: '树苗', picture: 'farm-sapling.png' },
  { panel: 'rank', label: '排行', picture: 'farm-menu2.png' },
  { panel: 'mail', label: '信箱', picture: 'farm-mail-box.png' },
  { panel: 'rules', label: '规则', picture: 'farm-rule.png' },
];
const art = { ranch: 'my-cow.png', tasks: 'tree-task.png' };
const pictures = [
  ...menu.map(({ picture }) => picture),
  ...[art, tools.water, tools.fertilizer].flatMap((group) => Object.values(group)),
  ...cardPictures,
  PLANK,
].map(farmFile);

/** The orchard: water and fertiliser ripen a tree, and a ripe tree becomes goods. */
export function Tree() {
  const { farmUser, trees, current, tend, ...orchard } = useOrchard();
  const none = orchard.unknown ? UNKNOWN : 0;
  const { open, panel } = usePanels<Panel>();
  return (
    <Scenery
      background="farm-tree-bg.png"
      pictures={[...pictures, ...trees.flatMap(({ treeImage }) => treeImage || [])]}
      waiting={orchard.loading}
    >
      <GameFrame
        level={farmUser.treeLevel ?? none}
        score={`成长值 ${farmUser.growth ?? none}`}
        menu={menu}
        unread={orchard.unread}
        onOpen={open}
        onRetry={orchard.failed ? orchard.reload : undefined}
        aside={
          <TreeCards trees={trees} currentId={current?.id} onSwitch={orchard.switchTo} onGiveUp={orchard.giveUp} />
        }
        bar={
          <>
            <GameButton picture={art.ranch} text="我的牧场" onPress={() => NavigationService.navigate('Cow')} />
            <GameButton picture={art.tasks} text="领取任务" onPress={() => open('tasks')} />
            <GameButton
              picture={tools.fertilizer.vessel}
              label="施肥"
              text={`${farmUser.fertilizer ?? none}kg`}
              onPress={() => tend('fertilizer')}
            />
            <GameButton
              picture={tools.water.vessel}
              size={72}
              label="浇水"
              text={`${farmUser.water ?? none}kg`}
              onPress={() => tend('water')}
            />
          </>
        }
      >
        {current?.sapling && (
          <TreeStage tree={current} caring={orchard.caring} voice={orchard.voice} onHarvest={() => open('harvest')} />
        )}
      </GameFrame>
      <SaplingChoicePanel {...panel('saplings')} list={orchard.offered} onPlant={orchard.plant} />
      <FarmRankPopup {...panel('rank')} type={type} />
      <FarmMailPopup {...panel('mail')} type={type} onRead={orchard.unread ? orchard.reload : undefined} />
      <FarmTaskPopup {...panel('tasks')} type={type} />
      {current?.sapling && (
        <FarmExchangePopup
          {...panel('harvest')}
          purse={{ type, treeId: current.id, productGroup: current.sapling.farmProductId }}
          onDone={() => orchard.forget(current.id)}
        />
      )}
      <ArticleSheet {...panel('rules')} place="bottom" title="果园规则" id={config.treeRule} />
    </Scenery>
  );
}
