import { common as endpoints } from '@/shell/api/app/common';
import { pictureUrl } from '../../address';
import { answer, paged } from '../../endpoints';
import { accounts } from '../../world/accounts';
import { areasOf } from '../../world/areas';
import { jobs } from '../../world/jobs';
import { couriers } from '../../world/parcels';

export const common = answer(endpoints, {
  getPlatformMsgUser: () => ({
    id: 9999,
    nickname: '阿禾客服',
    serviceName: '官方客服',
    tenantId: 1,
    avatar: pictureUrl('avatar/6.png'),
  }),
  getNormalMsgUser({ userId }) {
    const { msgUserId, nickname = '', avatar = '' } = accounts().users.find(({ id }) => id === Number(userId)) ?? {};
    return msgUserId ? { id: msgUserId, nickname, avatar } : null;
  },
  getAreaList: ({ level, pid }) => areasOf(Number(level), pid),
  getLogisticsCompanyList: () => couriers,
  getJobPage: (page) => paged(jobs(), page),
});
