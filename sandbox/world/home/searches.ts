import { lazyState } from '../../state';

/** What each user has searched for, the newest first. */
export const searches = lazyState(() => new Map([[1, ['草莓', '龙井茶', '连衣裙', '牛奶']]]));

export function rememberSearch(userId: number, text: string) {
  const others = (searches().get(userId) ?? []).filter((known) => known !== text);
  searches().set(userId, [text, ...others].slice(0, 20));
}
