import type { MsgUser } from '@/shell/api/app/common';
import { pictureUrl } from '../../../origin';
import { lazyState } from '../../../state';
import type { User } from '../../account/accountRecord';
import { accounts, findUser } from '../../account/accounts';
import { sellerOf } from '../../catalogue/sellers';
import { DEMO_STORE, findShop } from '../../catalogue/shops/shops';

/** Stands for the platform where a tenant id is asked for. */
export const PLATFORM = 0;
const FIRST_AGENT = 800_000;
const LABELS = ['小助手', '售后客服', '晚班客服'];

/** The id of a scripted agent; each store has three. */
export const agentId = (tenantId: number, number = 0) => FIRST_AGENT + tenantId * 10 + number;
export const isAgent = (id: number) => id >= FIRST_AGENT;

function agent(id: number): MsgUser | undefined {
  const tenantId = Math.floor((id - FIRST_AGENT) / 10);
  const serviceName = LABELS[id % 10];
  if (!serviceName) return undefined;
  if (tenantId === PLATFORM)
    return { id, nickname: '阿禾客服', serviceName: '官方客服', avatar: pictureUrl('avatar/6.png') };
  const { name, avatar } = sellerOf(tenantId);
  return name ? { id, nickname: name, serviceName, tenantId, avatar } : undefined;
}

export const asMsgUser = ({ msgUserId, nickname = '', avatar = '' }: User): MsgUser => ({
  id: msgUserId!,
  nickname,
  avatar,
});

/** The demo's store is served by its owner. Not his other shop too: two people have only one conversation. */
const ownerOf = (tenantId: number) => (tenantId === DEMO_STORE ? findUser(findShop(tenantId)?.bossId) : undefined);

/** In a conversation with their own shop, owners go by its name. */
export function findMsgUser(id: number, tenantId?: number): MsgUser | undefined {
  if (isAgent(id)) return agent(id);
  const user = accounts().users.find(({ msgUserId }) => msgUserId === id);
  if (!user) return undefined;
  const shop = tenantId && ownerOf(tenantId) === user && agent(agentId(tenantId));
  return shop ? { ...shop, id, serviceName: '店主' } : asMsgUser(user);
}

/** The number of the agent on duty, where it isn't the owner or the first. One store has nobody. */
const duty = lazyState(() => new Map<number, number | null>([[9, null]]));

/** Who answers for a store now. Nobody is sent to themselves. */
export function onDuty(tenantId: number, askerId?: number): MsgUser | null {
  const number = duty().get(tenantId);
  if (number === null) return null;
  const owner = number === undefined ? ownerOf(tenantId)?.msgUserId : undefined;
  return findMsgUser(owner && owner !== askerId ? owner : agentId(tenantId, number), tenantId) ?? null;
}

/** `agent` is 0, 1 or 2, or null for nobody. Without `tenantId` the platform's service is meant. */
export function putOnDuty({ tenantId = PLATFORM, agent }: { tenantId?: number; agent: number | null }) {
  duty().set(tenantId, agent);
  return onDuty(tenantId);
}
