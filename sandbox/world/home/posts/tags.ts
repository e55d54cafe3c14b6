/*
 * Parses the table of topics into one flat list in which categories and their tags are linked by
 * `pid`.
 */
import type { BlogTag } from '@/shell/api/app/blog';
import { pictureUrl } from '../../../origin';
import { lazyState } from '../../../state';

// A category with its icon, then its tags with theirs.
const rows = `
美食 shallow-pan-of-food | 应季水果 strawberry | 今天吃什么 cooking | 下午茶 hot-beverage | 微醺时刻 wine-glass
家居 house-with-garden | 布置我的家 couch-and-lamp | 每周一束花 tulip
穿搭 dress | 今日穿搭 coat | 包里有什么 handbag
美妆 lipstick | 空瓶记 lotion-bottle | 口红试色 lipstick
萌宠 paw-prints | 猫咪日常 cat | 遛狗日记 dog
户外 camping | 周末去露营 tent | 一起动起来 running-shoe
数码 laptop | 我的桌面 keyboard | 随手拍 camera
亲子 teddy-bear | 带娃日常 kite
`;

export const postTags = lazyState(() =>
  rows
    .trim()
    .split('\n')
    .flatMap((line, row) =>
      line.split(' | ').map((cell, place): BlogTag => {
        // A single space parts title from icon, so neither may contain one.
        const [title = '', icon] = cell.split(' ');
        const category = (row + 1) * 10;
        // The first cell is the category, the others its tags: the first row gives 10 and then 11
        // to 14, which leaves room for nine tags a row. `hots` falls with row and place, from
        // 186000 to 46500 for the first two tags.
        return place
          ? {
              id: category + place,
              pid: category,
              level: 1,
              title,
              image: pictureUrl(`goods/${icon}-1.png`),
              hots: Math.round(186_000 / (row + 1) / place ** 2),
            }
          : { id: category, pid: 0, level: 0, title, image: pictureUrl(`icon/${icon}.png`), sorts: 100 - row };
      }),
    ),
);

export const findTag = (id: number) => postTags().find((tag) => tag.id === id);
