/*
 * Turns the demo goods, the local shops' offers and the level packages into the full products the
 * demo starts with. product() does the main work: it multiplies the specs into variants, prices
 * them and derives the rest from the id, so the same input gives the same product apart from what
 * its helpers add. demoProducts calls it for two listings of each good, the offers and the
 * packages, joins the results by id and then changes some by hand to show hidden, deleted,
 * sold-out and unapproved states. Those changes name fixed ids, so they depend on the order of the
 * goods.
 */
import type { MerchantSku } from '@/shell/api/app/merchant';
import type { SpuFeature } from '@/shell/api/app/product';
import { AuditStatusEnum, DeletedEnum, HiddenEnum, ShopTypeEnum, SpuTypeEnum } from '@/widgets/enums';
import { pictureUrl, videoUrl } from '../../origin';
import { categoryOfTrade, frontPath } from '../merchant/goods/backCategories';
import { demoFreightId } from '../merchant/goods/freight';
import { categoryOf } from './categories';
import { goods, type Good } from './demoGoods';
import { demoReview } from './demoReviews';
import { levelPackages, levelPrices, neatPrice, type Product } from './productRecord';
import { localShops } from './shops/demoLocalShops';
import { localOffers, type LocalOffer } from './shops/localOffers';
import { FIRST_LOCAL_SHOP } from './shops/shops';

/** Which store sells a category; the second level decides where it is named. */
const sellers: Record<string, number> = {
  水果生鲜: 1,
  茶酒饮品: 2,
  零食粮油: 3,
  锅具餐具: 3,
  厨房居家: 4,
  美妆个护: 5,
  母婴文具: 6,
  数码家电: 7,
  服饰鞋包: 8,
  运动户外: 9,
  鲜花绿植: 10,
  鲜花宠物: 11,
  饼干糕点: 12,
};

/**
 * The rules are independent and their order is the order in tagList. A good of 数码家电 that costs 50
 * and has sold 2000 gets both 新品 and 学生党.
 */
const tagRules: [tag: string, applies: (good: Good) => boolean][] = [
  ['热卖', ({ sales }) => sales > 9000],
  ['产地直发', ({ category }) => ['水果生鲜', '鲜花宠物'].includes(category[0])],
  ['送礼', ({ name }) => /礼|玫瑰|香薰/.test(name)],
  ['新品', ({ sales }) => sales < 2300],
  ['学生党', ({ category, price }) => ['母婴文具', '数码家电', '服饰鞋包'].includes(category[0]) && price < 60],
];
export const tags = tagRules.map(([tag]) => tag);

const numerals: Record<string, number> = { 单: 1, 两: 2, 四: 4, 六: 6 };
/**
 * 两瓶 gives 2. Without a match the lookup finds nothing, and undefined lets dearer try quantity
 * instead.
 */
const bundle = (value: string) => numerals[/([单两四六])(?=支|次|束|瓶|箱)/.exec(value)?.[1] ?? ''];
/**
 * 500克 gives 500. Units are not converted, so the values of one row need the same unit to compare
 * well.
 */
const quantity = (value: string) => Number(/^([\d.]+)(?=斤|枚|克|个|只|盒|包|色)/.exec(value)?.[1]) || undefined;

/** How much more a value costs than the first one of its row. More pieces cost less each; colours cost the same. */
function dearer(name: string, values: string[], index: number): number {
  const [first = '', value = ''] = [values[0], values[index]];
  // A bundle counts against a single piece, a quantity against the first value of the row. If
  // either quantity is missing the result is 0, and the rule by name below decides.
  const times = bundle(value) ?? (quantity(value) ?? 0) / (quantity(first) ?? Infinity);
  // After 2斤, the value 5斤 has times 2.5 and costs 1 + 1.5 * 0.88 = 2.32 times as much. The first
  // value skips this and ends at factor 1.
  if (index && times) return 1 + (times - 1) * 0.88;
  return /规格|尺寸|容量|内存|套装|等级|长度/.test(name) ? 1 + index * 0.12 : 1;
}

/**
 * Crosses the specs, with the last one changing fastest, and multiplies their factors. A good
 * without specs keeps the single starting row and so still gets one variant.
 */
const combinations = (good: Good) =>
  good.specs.reduce<{ values: string[]; factor: number }[]>(
    (rows, { name, values }) =>
      rows.flatMap((row) =>
        values.map((value, index) => ({
          values: [...row.values, value],
          factor: row.factor * dearer(name, values, index),
        })),
      ),
    [{ values: [], factor: 1 }],
  );

const tenths = (amount: number) => Math.round(amount * 10) / 10;
const pictures = (folder: string, icon: string, numbers: number[]) =>
  numbers.map((number) => pictureUrl(`${folder}/${icon}-${number}.png`));

/**
 * Second-level categories whose parcels count as bulky: at weight 1 the side comes to 240 instead
 * of 150.
 */
const light = ['家具灯饰', '毛绒玩偶', '床品家纺'];

function product(
  id: number,
  good: Good,
  listing: { name: string; type: number; price: number; turn: number; categoryId?: number },
): Product {
  const { name, type, price, turn } = listing;
  const [first, second] = good.category;
  // The second level goes first, so 鲜花绿植 belongs to store 10 although its group 鲜花宠物 has store 11.
  const tenantId = sellers[second] ?? sellers[first] ?? 1;
  // Turns the five pictures round so that listings of one good open with different ones: turn 1
  // gives 2, 3, 4, 5, 1.
  const images = pictures(
    'goods',
    good.icon,
    [1, 2, 3, 4, 5].map((number) => ((number + turn - 1) % 5) + 1),
  );
  const mainImage = images[0]!;
  // A cube of the parcel's weight, larger for what is mostly air.
  const side = Math.round(Math.cbrt(good.weight * (light.includes(second) ? 1.4e7 : 3.5e6)) / 10) * 10;
  const all = combinations(good);
  // Keeps the struck-out price at least 30% above this listing's price: a price of 50 lifts an
  // original price of 60 to 65.
  const originalPrice = tenths(Math.max(good.originalPrice, price * 1.3));

  // Variant ids are the product id and two digits, so product 29 begins with 2901; the bargains
  // name variants by such ids. The cost keeps the good's ratio of cost to price, and a free offer
  // stops at 0 before dividing by a price of 0. With more than four variants, product 1 has its
  // third one sold out, as (1 + 2) % 7 is 3.
  const skus = all.map(({ values, factor }, index): MerchantSku => ({
    id: id * 100 + index + 1,
    spuId: id,
    tenantId,
    name,
    type,
    price: factor === 1 ? price : neatPrice(price * factor),
    originalPrice: tenths(originalPrice * factor),
    costPrice: price && tenths((price * factor * good.cost) / good.price),
    // Some combinations are always sold out.
    stock: all.length > 4 && (id + index) % 7 === 3 ? 0 : Math.max(3, Math.floor(good.stock / all.length)),
    stockUnit: good.unit,
    image: good.specs.length ? images[index % 5] : null,
    mainImage,
    isDefault: index === 0 ? 1 : 0,
    specNames: good.specs.map((spec) => spec.name).join('@') || '规格',
    specValues: values.join('@') || '标准装',
    length: side,
    width: side,
    height: side,
    weight: good.weight,
    hidden: HiddenEnum.SHELVES,
    deleted: DeletedEnum.BEING,
  }));

  // Decides how many reviews commentsOf will make. Product 10 with 8000 sales gets 20 + 3 = 23.
  // commentGood below runs demoReview over the same indexes, so the count fits the reviews made
  // later.
  const commentTotal = id % 9 === 4 ? 0 : id === 1 ? 260 : Math.round(good.sales / 400) + (id % 7);
  // Leaves out the services where id + service divides by 3: product 1 has 0, 1, 3 and 4.
  // Undefined fields vanish when this becomes JSON.
  const feature: SpuFeature = {
    services: [0, 1, 2, 3, 4].filter((service) => (id + service) % 3),
    fakeSales: id % 3 ? Math.round(good.sales / 5) : undefined,
    advertise: !turn && id % 5 < 3 ? good.slogan : undefined,
  };
  // A given category wins, then the shelf that holds the icon, then the one for the trade.
  const categoryId = listing.categoryId ?? categoryOf(good) ?? categoryOfTrade(second);
  return {
    spu: {
      id,
      name,
      type,
      tenantId,
      categoryId,
      minPrice: Math.min(...skus.map((sku) => sku.price)),
      maxPrice: Math.max(...skus.map((sku) => sku.price)),
      originalPrice,
      description: good.slogan,
      unit: good.unit,
      anchorProportion: id % 2 ? 0.15 : 0,
      isVirtual: 0,
      freightId: demoFreightId(tenantId),
      brandId: tenantId,
      hidden: HiddenEnum.SHELVES,
      deleted: DeletedEnum.BEING,
      auditStatus: AuditStatusEnum.PASS,
      sorts: 0,
      mainImage,
      imageList: images.join(),
      content: pictures('detail', good.icon, [1, 2, 3]).join(),
      video: id % 8 === 1 ? videoUrl(first === '水果生鲜' ? 'orchard' : 'unboxing') : null,
      sales: Math.round(good.sales / (turn ? 6 : 1)),
      advertise: turn ? null : good.slogan,
      feature: JSON.stringify(feature),
      tagList: tagRules
        .filter(([, applies]) => applies(good))
        .map(([tag]) => tag)
        .join(),
      commentTotal,
      commentGood: Array.from({ length: commentTotal }, (_, index) => demoReview(id, index)).filter(
        ({ star }) => star > 3,
      ).length,
    },
    skus,
    frontCategories: frontPath(categoryId),
    attributes: [
      ['品名', good.short],
      ['毛重', `${good.weight}kg`],
      ['销售单位', good.unit],
      ...good.specs.map((spec): [string, string] => [spec.name, spec.values.join('、')]),
    ],
  };
}

/** Besides its ordinary listing every product has a second one, many of them for the malls. */
const malls: Record<number, [type: number, price: number]> = {
  0: [SpuTypeEnum.NORMAL, 1.2],
  2: [SpuTypeEnum.EXCHANGE, 1.1],
  4: [SpuTypeEnum.COMMISSION, 1.15],
};
/**
 * Added to the ids of second listings: product 3 comes again as 203. More than 200 goods would
 * make the two ranges overlap.
 */
const SECOND_LISTINGS = 200;

function localProduct({ id, shopId, kind, name, icon, price, event }: LocalOffer): Product {
  // Finds the shop by position, so localShops has to be in id order without gaps, from
  // FIRST_LOCAL_SHOP on.
  const shop = localShops[shopId - FIRST_LOCAL_SHOP]!;
  // Dressed up as a good so that product() can build it. With no specs it gets a single variant,
  // and a free offer shows 39 as its original price, since 0 falls through to it.
  const good: Good = {
    name,
    short: name,
    icon,
    category: ['到店服务', shop.type],
    price,
    originalPrice: Math.round(price * (kind === ShopTypeEnum.EXPERIENCE ? 3 : 1.4)) || 39,
    cost: price / 2,
    unit: '份',
    weight: 0,
    specs: [],
    slogan: shop.slogan,
    sales: event?.taken ?? 120 + ((id * 137) % 900),
    stock: 99,
  };
  const made = product(id, good, { name, type: SpuTypeEnum.SHOP, price, turn: 0 });
  const content = [`detail/${icon}-1.png`, `visit/${icon}.png`].map(pictureUrl).join();
  // product() took the store from the category, so the shop's own id replaces it on the product,
  // its freight and its variants.
  Object.assign(made.spu, { tenantId: shopId, shopSpuType: kind, content, video: null });
  Object.assign(made.spu, { freightId: demoFreightId(shopId), brandId: null });
  for (const sku of made.skus) Object.assign(sku, { tenantId: shopId, specValues: '到店使用' });
  made.attributes = [
    ['营业时间', shop.hours],
    ['门店地址', shop.address],
    ['使用方式', '提前预约，到店出示预约二维码'],
  ];
  return made;
}

const packageRows: [id: number, name: string, short: string, price: number, icon: string][] = [
  [levelPackages.memberSpuId, '会员礼包 五常大米、土蜂蜜与好茶', '大红袍礼盒', levelPrices.member, 'wrapped-gift'],
  [levelPackages.partnerSpuId, '合伙人礼包 一年四季的产地好物', '大闸蟹礼盒', levelPrices.partner, 'crown'],
  [levelPackages.shareholderSpuId, '运营中心礼包 开店物料与全年选品', '赤霞珠干红', levelPrices.shareholder, 'trophy'],
];
const packages = () =>
  packageRows.map(([id, name, short, price, icon]) => {
    const good = goods.find((one) => one.short === short)!;
    // Borrows a real good's cost ratio, unit and stock but drops the specs, which leaves one
    // variant at exactly the package price.
    const gift = { ...good, icon, specs: [], originalPrice: neatPrice(price * 1.5) };
    // The category is looked up with the untouched good, because the gift's icon lies on no shelf.
    return product(id, gift, { name, type: SpuTypeEnum.ORDINARY, price, turn: 2, categoryId: categoryOf(good) });
  });

/** Gives the merchant's and the operators' lists something of every state. */
function demoStates(of: (id: number) => Product) {
  // Ids above 200 are second listings, so 203 repeats the third good. The proposed changePrice is
  // 5% above the present cost.
  for (const id of [203, 205, 208, 224, 227, 239, 245, 251]) {
    of(id).spu.auditStatus = AuditStatusEnum.PENDING;
    for (const sku of of(id).skus) sku.changePrice = tenths(sku.costPrice * 1.05);
  }
  for (const id of [212, 226, 228])
    Object.assign(of(id).spu, {
      auditStatus: AuditStatusEnum.REJECT,
      auditMessage: '供货价高于同类商品，请调整后再提交',
    });
  for (const sku of of(217).skus) sku.stock = 0;
  of(220).spu.hidden = HiddenEnum.MERCHANTS;
  of(221).spu.hidden = HiddenEnum.PLATFORM;
}

/** All that is sold when the demo begins, by id. */
export function demoProducts(): Map<number, Product> {
  // The place in goods becomes the id. A good inserted in the middle shifts the ids after it, and
  // with them the numbers used below and in the bargains.
  const listed = goods.map((good, index) =>
    product(index + 1, good, { name: good.name, type: SpuTypeEnum.ORDINARY, price: good.price, turn: 0 }),
  );
  const again = goods.map((good, index) => {
    // Takes the mall and price factor by index % 7; places 1, 3, 5 and 6 have no entry and become
    // ordinary listings at 95% of the price.
    const [type, price] = malls[index % 7] ?? [SpuTypeEnum.ORDINARY, 0.95];
    const name = `${good.short} ${good.slogan.replaceAll('，', ' ')}`;
    return product(SECOND_LISTINGS + index + 1, good, { name, type, price: neatPrice(good.price * price), turn: 1 });
  });
  // Where two products share an id, the later one in this order replaces the earlier.
  const all = new Map(
    [...listed, ...again, ...localOffers.map(localProduct), ...packages()].map((made) => [made.spu.id, made]),
  );
  // What carts and favourites may still hold: a variant off the shelf, one that is gone, and a whole product.
  all.get(1)!.skus[1]!.hidden = HiddenEnum.MERCHANTS;
  all.get(2)!.skus[1]!.deleted = DeletedEnum.DELETE;
  // maxPrice was computed with the deleted variant counted, so it is brought down to minPrice.
  all.get(2)!.spu.maxPrice = all.get(2)!.spu.minPrice;
  for (const sku of all.get(19)!.skus) sku.hidden = HiddenEnum.MERCHANTS;
  // Skates, left only in pink and S and in blue and M: no single choice leads from the one to the other.
  const skates = listed[goods.findIndex(({ short }) => short === '闪光轮滑鞋')]!;
  // Pink and blue with S and M come as pink S, pink M, blue S, blue M; emptying the middle two
  // leaves the opposite corners. The objects are shared with the map, so it shows there too.
  for (const sku of skates.skus.slice(1, 3)) sku.stock = 0;
  demoStates((id) => all.get(id)!);
  return all;
}
