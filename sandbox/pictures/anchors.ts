import { art, cover, disc, duo, green, panel, solid, type Draw } from './recipes';

const RED = ['#FF9A85', '#FF2A41'] as const;
const ORANGE = ['#FFD08A', '#FF8A1F'] as const;
const BLUE = ['#A9BBFF', '#6C7DF5'] as const;
const MINT = ['#8FDDC6', '#2FB893'] as const;
const PINK = ['#FFB3D1', '#F5559B'] as const;

/** The pages of anchors and promoters. */
export const anchors: Record<string, Draw> = {
  'anchor-real-name': duo('identification-card', 24, green),
  'anchor-deposit': duo('shield-check', 24, green),
  'anchor-safe': solid('shield-check', 28, '#FF8A1F'),
  'anchor-live': solid('chart-bar', 12, '#fff'),
  'anchor-window': disc('shopping-cart', ...ORANGE),
  'anchor-tool1': disc('users-three', ...PINK),
  'anchor-tool2': disc('eye', ...BLUE),
  'anchor-tool3': disc('envelope-simple', ...RED),
  'anchor-tool4': disc('gift', ...ORANGE),
  'anchor-tool5': disc('storefront', ...ORANGE),
  'anchor-tool6': disc('gear-six', ...MINT),
  'anchor-tool7': disc('signature', ...BLUE),
  'anchor-tool8': disc('squares-four', ...PINK),
  'anchor-events': panel(320, 80, '#F5559B', '#8C62F2', 'confetti', { words: '年度盛典 等你上榜' }),
  'anchor-school': panel(320, 80, '#4C8DFF', '#2FB893', 'graduation-cap', { words: '从零开始 学会带货' }),

  'window-level': solid('crown-simple', 12, '#E8A317'),
  'window-banner': panel(351, 65, '#FF7A66', '#F5559B', 'rocket-launch', { words: '达人招募 高佣好货随心带' }),
  'window-square': disc('handbag', ...RED),
  'window-manage': disc('storefront', ...ORANGE),
  'window-commission': disc('chart-pie-slice', ...BLUE),
  'window-events': disc('flag', ...PINK),
  'window-deposit': disc('shield-check', ...MINT),
  'window-offences': disc('warning', ...ORANGE),
  'window-task': cover('video-game', 56, 56, ...BLUE),
  'window-crown1': solid('crown-simple', 16, '#FFC12E'),
  'window-crown2': solid('crown-simple', 16, '#B8C2D4'),
  'window-crown3': solid('crown-simple', 16, '#DDA273'),
  'window-leader1': cover('strawberry', 36, 36, '#FFE4E0', '#FFC4C2'),
  'window-leader2': cover('spiral-shell', 36, 36, '#DDF0FF', '#A9D3FF'),
  'window-leader3': cover('teapot', 36, 36, '#E6F5DA', '#BFE0A3'),
  'window-school': duo('graduation-cap'),
  'window-rules': duo('book-open-text'),

  'square-menu1': art('trophy', 25),
  'square-menu2': art('fire', 25),
  'square-menu3': art('sparkles', 25),
  'square-menu4': art('label', 25),
  'square-menu5': art('wrapped-gift', 25),
  'square-flash': solid('lightning', 16, '#FFA42A'),
  'square-flash1': art('strawberry', 63),
  'square-flash2': art('cookie', 63),
  'square-brand': solid('seal-check', 16, '#D878F5'),
  'square-brand1': art('lipstick', 63),
  'square-brand2': art('handbag', 63),
};
