import { countOf } from '@/checkout/orders';
import type { OrderSku } from '@/shell/api/app/order';
import type { ComboPackage, PackageSku } from '@/shell/api/app/product';
import { DecimalMath } from '@/shell/money';
import { ActivityEnum } from '@/widgets/enums';
import { pictureUrl } from '../../origin';
import { Refusal } from '../../endpoints';
import { clock, HOUR, lazyState, timeText } from '../../state';
import { goods } from './demoGoods';
import { findSku, findSpu } from './goods';
import { neatPrice } from './productRecord';

// name | description | products of one store; "x2" for two pieces
const rows = `
一家人的水果箱 | 早餐、下午茶和饭后，一周都不用再买 | 1 5 7 3 9 11x2 12
周末露营三件套 | 帐篷、登山鞋和手竿，装上车就走 | 123 125 124
居家办公静音组合 | 键盘、鼠标、耳机，开会也不打扰家人 | 91 92 93
厨房开火礼包 | 搬新家的第一顿饭，从这口锅开始 | 51 55 54x2 56
四季茶礼 | 绿茶、岩茶和白茶，送长辈不会错 | 38 39 40
敏感肌安心护理套装 | 清洁、补水、修护，三步就够 | 69 70 71 72x2
开学文具一站购齐 | 书包里该有的都在这里 | 86 85 87x2 88
烘焙下午茶分享装 | 办公室里人人有份 | 23 24 25
卧室焕新组合 | 换一套床品，点一支蜡烛 | 61 62 59
通勤衣橱基础款 | 怎么搭都不出错的三件 | 102x2 105 111
新手养猫礼包 | 主粮加罐头，够吃一个月 | 135 136x2
海鲜家宴套餐 | 虾、蟹、生蚝，蒸一蒸就上桌 | 20 21 22
`;

/** Those of `postCover` that show three things and no words. */
const scenes = [8, 5, 11];

function itemOf(cell: string): PackageSku {
  const [spuId = 0, count = 1] = cell.split('x').map(Number);
  const { id, name, mainImage, price } = findSku(spuId * 100 + 1)!;
  return { id, spuId, skuId: id, name, image: mainImage, price, activityPrice: neatPrice(price * 0.8), count };
}

const comboPackages = lazyState(() =>
  rows
    .trim()
    .split('\n')
    .map((line, index) => {
      const [name = '', description, products = ''] = line.split(' | ');
      const items = products.split(' ').map(itemOf);
      const spus = items.map(({ spuId }) => findSpu(spuId)!);
      const icons = items.map(({ spuId }) => goods[spuId - 1]!.icon);
      const sum = (field: 'price' | 'activityPrice') =>
        items.reduce((total, item) => DecimalMath.add(total, DecimalMath.mul(item[field], item.count)), 0);
      const offer: ComboPackage = {
        id: 21 + index,
        name,
        description,
        mainImage: pictureUrl(`post/${icons.slice(0, 3).join('+')}+${scenes[index % scenes.length]}-100.png`),
        packagePrice: sum('activityPrice'),
        originalPrice: sum('price'),
        endTime: timeText(clock.now() + 24 * (20 + index * 3) * HOUR),
        limitCount: index % 2 ? 99 : 3,
        content: spus.map(({ content }) => content.split(',')[0]).join(),
        tenantId: spus[0]!.tenantId,
      };
      return { offer, items };
    }),
);

export const packagesOnOffer = () => comboPackages().filter(({ offer }) => offer.endTime! > timeText());

type Id = number | string | null | undefined;

export const findPackage = (id: Id) => packagesOnOffer().find(({ offer }) => offer.id === Number(id));

/** What a variant costs as part of a package, as long as that is on offer. */
export const packagePriceOf = (skuId: number, packageId: Id) =>
  findPackage(packageId)?.items.find((item) => item.skuId === skuId)?.activityPrice;

/** Refuses lines that, with those `bought` before, come to more packages than one person may have. */
export function refuseOverLimit(lines: OrderSku[], bought: OrderSku[]) {
  const isPackaged = ({ activityType }: OrderSku) => String(activityType) === ActivityEnum.PACKAGES;
  const packaged = [...lines, ...bought].filter(isPackaged);
  for (const { activityId, skuId } of lines.filter(isPackaged)) {
    const found = findPackage(activityId);
    const limit = found?.offer.limitCount;
    const item = found?.items.find((one) => one.skuId === skuId);
    const same = packaged.filter((line) => line.skuId === skuId && Number(line.activityId) === Number(activityId));
    if (limit && item && countOf(same) > limit * item.count) throw new Refusal(`每人限购${limit}套`);
  }
}
