import { pictureUrl } from '../../origin';
import { clock, DAY, lazyState } from '../../state';

/** The demo user with the large team, who can open everything. */
export const CAPTAIN = 4;
export const FIRST_OF_CROWD = 101;

const nicknames = `
  橘子汽水 林晚晴 老周的茶园 糖糖妈 南风知我意 陈一鸣
  向阳而生 苏小暖 王大勇 爱喝拿铁的猫 赵雨桐 山野食记 每天都要好好吃饭的张小胖 李慧敏 一颗柚子 周海峰 半夏微凉
  吴姐优选 孙嘉禾 麦田守望者 郑晓燕 小满未满 何建国 桃桃乌龙 高原红 刘思远 云朵面包 黄丽华 清风徐来 徐子涵 米粒儿
  马文博 春风十里 朱美玲 海边的卡卡 胡志强 豆豆爸 郭静怡 晚来天欲雪 罗永康 芝士年糕 梁秋月 稻香村里人 宋佳宁 星河滚烫
  唐明辉 柠檬不酸 韩雪梅 江南烟雨 冯俊杰 栗子蛋糕 邓春花 追风少年 曹文静 木子李 彭大海 茉莉花开 曾小贤惠 北纬三十度
  肖婷婷 阿布的厨房 田润泽 好好生活 董小宛 慢半拍 袁立新 一米阳光 潘晓霞 奶茶三分糖 蒋天佑 花间一壶酒 蔡淑芬 小鹿乱撞
  余秋实 青青子衿 杜鹏飞 红豆生南国 叶知秋 快乐的小蜜蜂 程志远 白露为霜 魏婉儿 四季果园 吕明月 雨后初晴 丁香姐`
  .trim()
  .split(/\s+/);

/** Who brought people of which levels, the newest first; how many of them came this month; the days since the first. */
const teams: [inviterId: number, levels: number[], thisMonth: number, days: number][] = [
  [1, [1, 0, 1, 5, 1, 0], 2, 150],
  [
    CAPTAIN,
    [
      2, 6, 1, 1, 5, 3, 1, 0, 5, 1, 2, 1, 5, 1, 7, 1, 9, 1, 5, 2, 1, 0, 1, 5, 1, 6, 1, 5, 3, 1, 0, 2, 5, 1, 6, 1, 0, 5,
      1, 2, 9, 1, 5, 4, 1, 7, 0, 1, 3, 5, 1, 2,
    ],
    26,
    120,
  ],
  // The second step: below the captain's newest members and partners.
  [107, [1, 1, 5, 1, 0, 1], 6, 0],
  [108, [5, 1, 5, 5, 1], 5, 0],
  [109, [1, 1], 2, 0],
  [111, [5, 1], 2, 0],
  [112, [2, 1, 1, 2, 1], 5, 0],
  [121, [6, 5, 5, 1], 4, 0],
];

/** The people who fill teams, rankings and lists of fans. They are accounts like any other: 13900000101 and on. */
export const crowd = lazyState(() => {
  const now = clock.now();
  const today = new Date(now);
  const month = new Date(today.getFullYear(), today.getMonth(), 1).getTime();
  const joined = new Map<number, number>();

  return teams.flatMap(([inviterId, levels, thisMonth, days]) =>
    levels.map((level, at) => {
      const id = FIRST_OF_CROWD + joined.size;
      // Nobody came before the one who brought them.
      const since = joined.get(inviterId) ?? month;
      // Without it, people of different teams join in the same second.
      const step = at + 0.6 + ((id * 37) % 101) / 202;
      const joinedAt =
        at < thisMonth
          ? now - ((now - since) * step) / (thisMonth + 1)
          : month - (days * DAY * (step - thisMonth)) / (levels.length - thisMonth);
      joined.set(id, joinedAt);
      return {
        id,
        username: `13900000${id}`,
        inviterId,
        joinedAt: Math.floor(joinedAt),
        nickname: nicknames[id - FIRST_OF_CROWD],
        avatar: pictureUrl(`avatar/${id}.png`),
        level,
        currentIdentity: null,
        coin: 66,
        cardPoint: 0,
        point: 0,
        secrets: { password: 'kivo1234' },
      };
    }),
  );
});
