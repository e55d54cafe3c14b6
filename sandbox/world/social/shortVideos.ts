import type { ShortVideo } from '@/shell/api/app/video';
import { pictureUrl, videoUrl } from '../../origin';
import { daysAgo, lazyState, timeText } from '../../state';
import { findSpu, rowOf } from '../catalogue/goods';

// catalogue | title | description | things on the cover | film | products
const films = `
RECOMMEND | 从枝头到餐桌，只要一天 | 跟着采摘队走进果园，看一箱鲜果怎样连夜出发。 | strawberry+grapes+peach | fruit | 2 3 6
AD | 好东西，在产地 | 我们走过二十六个省，只为把源头的味道带给你。 | red-apple+ear-of-corn+herb | orchard | 1 15
PRODUCT | 开箱：冰糖心苹果到底有多甜 | 现场切开十个果，糖心、脆度、果径一次看清。 | red-apple+pear+sparkles | unboxing | 1 4
MONEY | 新手推广第一课：三步发出第一条分享 | 选好物、写感受、发海报，十分钟就能上手。 | red-envelope+coin+wrapped-gift | unboxing |
ACTIVITY | 秋收节回顾：三百位会员走进农场 | 摘果、品茶、围炉夜话，这个周末值得记住。 | tent+sunflower+ear-of-corn | post_tent |
RECOMMEND | 在家做一杯好喝的手冲 | 水温、粉量和时间，记住这三个数字就够了。 | hot-beverage+croissant+cookie | post_coffee | 41 24
PRODUCT | 不粘锅实测：不放油也能煎蛋 | 连续煎二十个鸡蛋，看看锅底还干不干净。 | cooking+egg+tomato | post_kitchen | 51 18
AD | 每周一束花，给平常的日子 | 云南花田直发，清晨剪下，第二天插进你家花瓶。 | bouquet+tulip+sunflower | post_flowers |
MONEY | 宝妈小林的一天：带娃和分享两不误 | 她用午睡的一小时，经营起两百人的好物群。 | teddy-bear+coin+baby-bottle | post_cat |
RECOMMEND | 夏天的第一口西瓜 | 听声音、看瓜蒂，老瓜农教你挑到沙瓤的那一个。 | watermelon+coconut+mango | post_fruit | 5 9
PRODUCT | 五常大米怎么煮才香 | 泡二十分钟，水高一指节，出锅前再焖一会儿。 | cooked-rice+sheaf-of-rice+egg | post_kitchen | 34
ACTIVITY | 合伙人年会精彩瞬间 | 感谢这一年并肩同行的每一位伙伴。 | trophy+party-popper+crown | orchard |
MONEY | 佣金怎么算？一条视频讲明白 | 直推、团队和分红，各在什么时候到账。 | money-bag+coin+gem-stone | unboxing |
ACTIVITY | 春茶品鉴会预告 | 视频正在剪辑中，先来看看今年的新茶吧。 | teapot+teacup-without-handle+herb | | 38 39`;

/** The platform's own films, the newest first. The last has no file yet. */
export const shortVideos = lazyState(() =>
  films
    .trim()
    .split('\n')
    .map((line, index): ShortVideo & { catalog: string; views: number } => {
      const [catalog = '', title = '', description, things, film, spuIds = ''] = line
        .split('|')
        .map((field) => field.trim());
      return {
        id: index + 1,
        catalog,
        title,
        description,
        mainImage: pictureUrl(`post/${things}+${[5, 11, 8][index % 3]}-100.png`),
        views: 320 + (((index + 3) * 2731) % 9000),
        createdAt: timeText(daysAgo(index * 3 + 1)),
        feature: JSON.stringify(film ? { videoUrl: videoUrl(film) } : {}),
        spuList: spuIds
          .split(' ')
          .flatMap((id) => findSpu(id) ?? [])
          .map(rowOf),
      };
    }),
);
