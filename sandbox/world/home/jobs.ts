/*
 * Parses a small text table of vacancies into job postings, one for each line, with ids counted
 * from 1 in the order of the lines.
 */
import type { JobPosting } from '@/shell/api/app/common';
import { pictureUrl } from '../../origin';
import { lazyState } from '../../state';

// title | salary | picture
const open = `
电商运营经理 | 15K-25K·14薪 | shopping-bags
直播带货主播 | 10K-30K | studio-microphone
果园采购专员（常驻赣州） | 8K-12K | tangerine
产品体验设计师 | 18K-28K·14薪 | artist-palette
移动端开发工程师 | 20K-35K·15薪 | mobile-phone
服务端开发工程师 | 20K-38K·15薪 | laptop
在线客服（可居家办公） | 5K-8K | headphone
仓储物流主管 | 9K-14K | package
短视频编导 | 10K-18K | clapper-board
城市合伙人招募：负责本地门店拓展与社区活动组织，有餐饮或零售资源者优先 | 面议 | handshake
商品质检员 | 6K-9K | magnifying-glass-tilted-left
财务会计 | 8K-13K | abacus
数据分析师 | 16K-26K | bar-chart
社群运营实习生 | 150-200元/天 | beaming-face-with-smiling-eyes
`;

export const jobs = lazyState(() =>
  open
    .trim()
    .split('\n')
    .map((line, index): JobPosting => {
      // The separator includes its spaces, so a cell must not contain ' | ' itself. The first line
      // gives id 1, salary '15K-25K·14薪' and the picture `store/shopping-bags.png`.
      const [title = '', salary = '', icon = ''] = line.split(' | ');
      return { id: index + 1, title, salary, mainImage: pictureUrl(`store/${icon}.png`) };
    }),
);
