import { api } from '@/shell/api';
import type { FarmTask } from '@/shell/api/app/farm';
import { showAlert } from '@/shell/dialogs';
import { DecimalMath } from '@/shell/money';
import { FarmTypeEnum, TaskStatusEnum } from '@/widgets/enums/farm';
import { usePagedList, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { FarmSheet, type PanelProps } from './FarmSheet';
import { OfferRow } from './OfferRow';
import { stateOfTask, wayToTask } from './tasks';

const ranchHead = { header: 'task.png', headerHeight: 108 };
const orchardHead = { header: 'tree-popup-header.png', headerHeight: 54, title: '领取任务' };

export const FarmTaskPopup = ({ type, ...panel }: PanelProps & { type: number }) => (
  <FarmSheet {...panel} {...(type === FarmTypeEnum.COW ? ranchHead : orchardHead)}>
    <Tasks type={type} close={panel.close} />
  </FarmSheet>
);

function Tasks({ type, close }: { type: number; close: () => void }) {
  const { list, change } = usePagedList(api.getFarmTaskPage, { query: { type } });

  const [claim] = useSubmit(async ({ id }: FarmTask) => {
    try {
      await api.editUserTask({ taskId: id });
    } catch (error) {
      close();
      throw error;
    }
    change(id, { userTask: { status: 0 } });
    showAlert('领取成功，快去完成任务吧');
  });

  function handleClick(task: FarmTask) {
    const status = stateOfTask(task)?.taskStatus;
    if (status === TaskStatusEnum.FINISHED) return showAlert('您已完成啦，明天再来');
    if (status === TaskStatusEnum.UNCLAIMED) return void claim(task);
    const go = wayToTask(task);
    if (!go) return;
    close();
    go();
  }

  return (
    <PagedList
      {...list}
      paddingBottom={0}
      renderItem={({ item }) => (
        <OfferRow
          picture={item.mainImage}
          size={40}
          name={item.name}
          notes={[
            item.stock < 50 && `任务总数：${item.sales ?? 0}/${DecimalMath.add(item.sales, item.stock)}`,
            item.limitCount < 11 && `每人限做${item.limitCount}次`,
            item.description,
          ]}
          worth={`+${item.reward ?? 0}kg ${type === FarmTypeEnum.COW ? '草' : '水能量'}`}
          button={stateOfTask(item)?.statusLabel}
          spent={stateOfTask(item)?.taskStatus === TaskStatusEnum.FINISHED}
          onPress={() => handleClick(item)}
        />
      )}
    />
  );
}
