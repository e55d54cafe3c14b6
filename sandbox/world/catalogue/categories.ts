/*
 * Builds the shop's category tree as one flat list in which a parent stands before its children
 * and pid links them. The first two levels come from the demo goods, the third from the text table
 * below, which is parsed once when the module loads. Ids are computed from places in the tree, so
 * moving an entry changes the ids after it. categoryOf computes the same ids for a product, and
 * the two must keep using idOf alike.
 */
import type { FrontCategory } from '@/shell/api/app/category';
import { CategoryLevelEnum } from '@/widgets/enums';
import { pictureUrl, videoUrl } from '../../origin';
import { lazyState } from '../../state';
import { categories, type Good } from './demoGoods';

// The third level: second category | name: icons of its goods | …
const shelves = `
时令水果 | 苹果桃梨: red-apple pear peach | 草莓葡萄: strawberry grapes | 柑橘甜瓜: tangerine watermelon
热带水果 | 凤梨芒果: pineapple mango coconut | 香蕉奇异果: banana kiwi-fruit
新鲜蔬菜 | 番茄花菜: tomato broccoli | 玉米土豆: ear-of-corn potato
肉禽蛋品 | 鲜肉腊味: cut-of-meat bacon | 新鲜禽蛋: egg
海鲜水产 | 鲜活虾蟹: shrimp crab | 生蚝贝类: oyster
饼干糕点 | 饼干面包: cookie croissant | 蛋糕月饼: cupcake moon-cake
糖果坚果 | 糖巧甜食: chocolate-bar candy | 坚果炒货: peanuts chestnut
方便速食 | 面条米粉: steaming-bowl spaghetti | 速冻水饺: dumpling
粮油调味 | 米面干货: cooked-rice garlic | 蜂蜜食油: honey-pot olive
名优茶叶 | 龙井绿茶: teacup-without-handle | 岩茶白茶: teapot fallen-leaf
咖啡冲饮 | 现磨咖啡: hot-beverage | 养生花茶: mate
牛奶饮料 | 牛奶奶茶: glass-of-milk bubble-tea | 果汁汽水: beverage-box cup-with-straw
酒水佳酿 | 葡萄酒: wine-glass bottle-with-popping-cork | 米酒啤酒: sake beer-mug
锅具餐具 | 锅具刀具: cooking pot-of-food kitchen-knife | 碗筷餐具: bowl-with-spoon fork-and-knife-with-plate chopsticks
家具灯饰 | 沙发桌椅: couch-and-lamp chair | 香薰挂画: candle framed-picture
床品家纺 | 四件套: bed | 盖毯毛毯: yarn
清洁收纳 | 纸品清洁: roll-of-paper broom sponge | 收纳用品: basket
精致彩妆 | 口红唇釉: lipstick | 美甲: nail-polish
面部护肤 | 乳液面霜: lotion-bottle herb | 花水喷雾: rose
洗护清洁 | 香皂牙刷: soap toothbrush | 男士剃须: razor
美发工具 | 梳子: hair-pick | 化妆镜: mirror
宝宝喂养 | 奶瓶: baby-bottle | 宝宝餐具: spoon
毛绒玩偶 | 毛绒公仔: teddy-bear | 软胶公仔: t-rex
益智玩具 | 拼图桌游: puzzle-piece yo-yo | 遥控户外: racing-car kite
学习文具 | 画笔颜料: crayon artist-palette | 书包本册: backpack spiral-notepad
手机电脑 | 手机电脑: mobile-phone laptop | 键盘鼠标: keyboard computer-mouse
影音娱乐 | 耳机音箱: headphone radio | 话筒手柄: microphone video-game
摄影智能 | 相机: camera | 智能手表: watch
生活电器 | 灯具照明: light-bulb flashlight
女装 | 连衣裙: dress | 上衣衬衫: t-shirt womans-clothes
男装 | 外套配饰: coat necktie | 牛仔长裤: jeans
鞋靴 | 运动休闲: running-shoe thong-sandal | 皮鞋高跟: high-heeled-shoe mans-shoe
箱包配饰 | 箱包: handbag luggage | 围巾首饰: scarf sunglasses ring
球类运动 | 篮球足球: basketball soccer-ball | 羽球乒乓: badminton ping-pong tennis
健身训练 | 拳击: boxing-glove | 武道服: martial-arts-uniform
露营垂钓 | 帐篷登山: tent hiking-boot | 垂钓: fishing-pole
骑行滑行 | 自行车: bicycle | 滑板轮滑: skateboard roller-skate
鲜花绿植 | 鲜切花束: bouquet rose tulip sunflower | 盆栽绿植: potted-plant cactus
猫咪用品 | 猫粮罐头: cat canned-food
狗狗用品 | 狗粮零食: dog bone | 狗狗衣服: poodle
小宠水族 | 观赏鱼: tropical-fish | 仓鼠: hamster
`;

/** One banner for each look; the other groups begin with their goods. */
const banners: Record<string, string> = {
  饼干糕点: 'snack',
  名优茶叶: 'tea',
  锅具餐具: 'kitchen',
  家具灯饰: 'home',
  精致彩妆: 'beauty',
  宝宝喂养: 'baby',
  手机电脑: 'digital',
  女装: 'fashion',
  球类运动: 'sport',
  鲜花绿植: 'flower',
  猫咪用品: 'pet',
};

/**
 * A third-level category with the icons of the goods it holds. The first icon also serves as its
 * picture, so their order matters.
 */
interface Shelf {
  name: string;
  icons: string[];
}
/**
 * Keyed by the second-level name, which has to match the name in categories exactly. trim removes
 * the line breaks at both ends, which would otherwise add empty entries.
 */
const thirds = new Map(
  shelves
    .trim()
    .split('\n')
    .map((line): [string, Shelf[]] => {
      // The separators include their spaces. The line of 热带水果 yields that name and two cells, the
      // second of which becomes the shelf 香蕉奇异果 with the icons banana and kiwi-fruit.
      const [second = '', ...rest] = line.split(' | ');
      return [
        second,
        rest.map((cell) => {
          const [name = '', icons = ''] = cell.split(': ');
          return { name, icons: icons.split(' ') };
        }),
      ];
    }),
);

/** The ids count the places in the tree: 1 to 9, then two digits more for each level. */
const idOf = (parent: number, index: number) => parent * 100 + index + 1;

export const frontCategories = lazyState((): FrontCategory[] =>
  categories.flatMap((first, i) => {
    const top = { id: i + 1, pid: 0, level: CategoryLevelEnum.FIRST, title: first.name };
    return [
      { ...top, image: pictureUrl(`icon/${first.icon}.png`) },
      ...first.children.flatMap((second, j): FrontCategory[] => {
        // With top.id 1 and j 0 this is 101, and its third shelf (k = 2) gets 10103. Two digits
        // for a place leave room for 99 siblings.
        const id = idOf(top.id, j);
        // A second-level name without a line in shelves makes the lookup below throw, and the
        // whole tree with it. A banner is optional.
        return [
          {
            id,
            pid: top.id,
            level: CategoryLevelEnum.SECOND,
            title: second.name,
            image: banners[second.name] && pictureUrl(`banner/${banners[second.name]}.png`),
            extension: id === 101 ? JSON.stringify({ videoUrl: videoUrl('fruit') }) : '',
          },
          ...thirds.get(second.name)!.map(({ name, icons }, k) => ({
            id: idOf(id, k),
            pid: id,
            level: CategoryLevelEnum.THIRD,
            title: name,
            image: pictureUrl(`goods/${icons[0]}-4.png`),
          })),
        ];
      }),
    ];
  }),
);

/** The third-level category that a demo product lies in. */
export function categoryOf({ category: [firstName, secondName], icon }: Good) {
  const first = categories.findIndex(({ name }) => name === firstName);
  const second = categories[first]?.children.findIndex(({ name }) => name === secondName) ?? -1;
  // Looks through the shelves of this second level alone, because an icon can occur twice: rose
  // lies under both 面部护肤 and 鲜花绿植.
  const third = thirds.get(secondName)?.findIndex(({ icons }) => icons.includes(icon)) ?? -1;
  // Places 0, 0 and 1 give idOf(idOf(1, 0), 1) = 10102, as in frontCategories. If no shelf holds
  // the icon the result is undefined, and the caller has to pick a category itself.
  return third < 0 ? undefined : idOf(idOf(first + 1, second), third);
}
