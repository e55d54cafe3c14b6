// The bench's instruments. Code for the page is a string: the compiler adds helpers that the page doesn't know.
import type { Page } from 'playwright-core';

export async function time(work: () => Promise<unknown>) {
  const start = performance.now();
  await work();
  return `${Math.round(performance.now() - start)} ms`;
}

const countFrames = `new Promise((resolve) => {
  const start = performance.now();
  let count = 0;
  const frame = (now) => {
    count++;
    if (now - start < 4000) requestAnimationFrame(frame);
    else resolve((count * 1000) / (now - start));
  };
  requestAnimationFrame(frame);
})`;

export const frames = async (page: Page) => `${Math.round(await page.evaluate<number>(countFrames))} frames a second`;

/** Turns the wheel while frames are counted. A short list needs `turnAfter` steps, or it would rest at its end. */
export async function scroll(page: Page, { up = false, turnAfter = Infinity } = {}) {
  await page.mouse.move(195, 420);
  let counted: string | undefined;
  void frames(page).then((result) => (counted = result));
  for (let step = 0; !counted; step++) {
    const back = Math.floor(step / turnAfter) % 2 === 1;
    await page.mouse.wheel(0, up === back ? 120 : -120);
    await page.waitForTimeout(50);
  }
  return counted;
}

const timeKeys = `globalThis.delays = [];
addEventListener('keydown', ({ timeStamp }) => {
  requestAnimationFrame(() => setTimeout(() => delays.push(performance.now() - timeStamp)));
}, true)`;

/** Types into the focused input: the longest time from a key to the frame that shows it. */
export async function slowestKey(page: Page, text: string) {
  await page.evaluate(timeKeys);
  await page.keyboard.type(text, { delay: 300 });
  return `${Math.round(Math.max(...(await page.evaluate<number[]>('delays'))))} ms`;
}
