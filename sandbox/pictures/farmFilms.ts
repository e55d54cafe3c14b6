import type { Film } from './film';

/** Things that fall from the upper right and spread on their way down. */
const shower = (count: number, thing: (index: number) => string): Film => ({
  width: 100,
  height: 100,
  ms: 720,
  frame: (phase) =>
    Array.from({ length: count }, (_, index) => {
      const way = (phase + index / count) % 1;
      const drift = 14 + ((index * 37) % 60);
      const [x, y] = [80 - drift * way, 6 + 88 * way ** 1.4];
      return `<g transform="translate(${x} ${y}) rotate(${(drift / 2) * (1 - way)}) scale(${Math.min(1, 0.4 + way, (1 - way) * 8)})">${thing(index)}</g>`;
    }).join(''),
});

function chewing(phase: number) {
  const [x, open] = [114 + 3 * Math.sin(2 * Math.PI * phase), 5 - 3.5 * Math.cos(2 * Math.PI * phase)];
  return `<ellipse cx="${x}" cy="129" rx="${14 - open / 3}" ry="${open}" fill="#8C4B46"/><ellipse cx="${x}" cy="${129 + open * 0.45}" rx="7" ry="${open * 0.45}" fill="#FF8F88"/>
    <path transform="rotate(${open * 3 - 15} ${x + 10} 129)" d="M${x + 9} 128q14-6 22 2m-22 0q12 0 18 8" fill="none" stroke="#5FB04A" stroke-width="3" stroke-linecap="round"/>`;
}

export const farmFilms: Record<string, Film> = {
  'expression2-mouse': { width: 190, height: 150, ms: 600, frame: chewing },
  watering: shower(22, (index) => `<path d="M0-8Q7 3 0 5Q-7 3 0-8z" fill="${index % 3 ? '#44AAFF' : '#CCEEFF'}"/>`),
  fertilize: shower(28, (index) => `<circle r="${2 + (index % 3)}" fill="${index % 2 ? '#AA6633' : '#FFDD88'}"/>`),
};
