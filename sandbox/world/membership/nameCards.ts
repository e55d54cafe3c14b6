/*
 * Keeps users' business cards for the demo and puts together the card that is shown. A saved card
 * takes the place of a user's built-in one; the two are not merged. On top of either, `nameCardOf`
 * lays the account's present nickname, avatar and username, so these follow the account and not
 * the moment of saving.
 */
import type { BusinessCard, BusinessCardFields } from '@/shell/api/app/user';
import { jpegUrl } from '@/widgets/data/codes';
import { Refusal } from '../../endpoints';
import { qrPicture } from '../../pictures/qrCode';
import { lazyState } from '../../state';
import type { User } from '../account/accountRecord';
import { accounts } from '../account/accounts';
import { CAPTAIN, FIRST_OF_CROWD } from '../account/crowd';

const saved = lazyState(() => new Map<number, BusinessCardFields>());

const named: Record<number, BusinessCardFields> = {
  1: { name: '林小禾', description: '把好吃的分享给身边的人', email: 'xiaohe@kivo.example' },
  2: { name: '田小满', description: '一块地，种好四季', address: '禾田生态农业有限公司', job: '场长' },
  [CAPTAIN]: {
    name: '丰秋月',
    description: '带着大家一起把日子过好',
    email: 'fengshou@kivo.example',
    address: '杭州丰收优选商贸有限公司',
    job: '总经理',
  },
};
/**
 * Picked by `id % 4`: an id that leaves 3 has no signature unless `named` brings one.
 */
const signatures = ['认真生活，认真分享', '只推荐自己用过的好东西', '产地直发，欢迎来聊', undefined];
const places = ['杭州市西湖区文三路', '杭州市滨江区江南大道', '深圳市南山区科技园'];

/** Of those who were there before the demo began. The clerk and newcomers have yet to write theirs. */
function demoCard({ id, username }: User): BusinessCardFields | undefined {
  const ofCrowd = id >= FIRST_OF_CROWD && id < FIRST_OF_CROWD + 100;
  if (!ofCrowd && !named[id]) return undefined;
  const wechat = `kivo_${username.slice(-4)}`;
  return {
    id,
    phone: username,
    wechat,
    weChatQr: jpegUrl(qrPicture(wechat)),
    description: signatures[id % signatures.length],
    mergerName: places[id % places.length],
    ...named[id],
  };
}

export function nameCardOf(userId: number): BusinessCard {
  const user = accounts().users.find(({ id, closed }) => id === userId && !closed);
  if (!user) throw new Refusal('用户不存在');
  const { nickname, avatar, username } = user;
  // Spreading `undefined` adds nothing, so a user with neither card still gets the account's
  // fields.
  return { ...(saved().get(userId) ?? demoCard(user)), userId, nickname, avatar, username };
}

/** A user has one card, and it is replaced as a whole. */
export function saveNameCard(userId: number, card: BusinessCardFields) {
  if (!card.name || !card.phone) throw new Refusal('请填写姓名和手机号码');
  // The id comes after the spread, so one sent along in the card cannot replace the owner's.
  saved().set(userId, { ...card, id: userId });
}
