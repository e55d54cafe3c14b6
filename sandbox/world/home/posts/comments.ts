/*
 * Keeps the comments of each post in one flat list, where `rid` 0 marks a top comment and any
 * other `rid` is the id of the top comment a reply belongs to. `commentsOn` fills the list with
 * demo comments on first use and then returns the same array, which `writeComment` changes in
 * place. `threadOf` turns it into what a viewer sees.
 */
import type { BlogComment, CommentEdit } from '@/shell/api/app/blog';
import { parseTime } from '@/widgets/data/time';
import { Refusal } from '../../../endpoints';
import { HOUR, newId, lazyState, timeText } from '../../../state';
import { findUser } from '../../account/accounts';
import { writerId } from './authors';
import { marks, markCount, type Marks } from './marks';

interface Post {
  id: number;
  userId: number;
  createdAt: string;
}
interface KeptComment extends CommentEdit {
  id: number;
  userId: number;
  createdAt: string;
  likes: Marks;
}

// A remark, and the author's answer to it if there is one.
const remarks = `
看完立刻下单了，坐等收货 | 到了记得回来告诉我好不好
请问是在哪一家买的呀？ | 就是挂着的那个链接，点进去就有
拍得也太好看了吧
已收藏，周末就试试 | 等你交作业
同款！真的会一直回购
这个价格算划算吗？ | 赶上活动会更便宜，可以先加购物车
被你种草好多东西了
认真生活的人最可爱
发货快不快？想赶在周五前收到 | 我是第二天就到了
转给我妈看了，她说她也要
终于有人说到点子上了
蹲一个后续 | 下周就更新
看着心情都变好了
送朋友合适吗？ | 合适的，包装很用心
上个月买过，确实不错
`
  .trim()
  .split('\n')
  .map((line) => line.split(' | '));
const chatter = '我也想知道 同问，蹲一个 昨天刚收到，没有失望 谢谢，已经下单啦 我买的也很好 哈哈哈我也是 学到了'.split(
  ' ',
);

/** The first post is much talked about: its comments and its first thread each fill three pages. */
const BUSY = 1;
/** The demo's posts have ids up to here; later ones begin without comments. */
const LAST_DEMO = 999;

function demoComments(post: Post): KeptComment[] {
  const made: KeptComment[] = [];
  const since = parseTime(post.createdAt)!.getTime();
  function add(userId: number, content: string, hours: number, place: Partial<CommentEdit> = {}) {
    // The length before the push serves as a running number, so post 2 has ids from 200000 on.
    const id = post.id * 100_000 + made.length;
    const likes = marks(place.rid ? made.length % 4 : (post.id * 7 + made.length * 13) % 60);
    const createdAt = timeText(since + hours * HOUR);
    made.push({ id, relateId: post.id, rid: 0, pid: 0, ...place, userId, content, createdAt, likes });
    return made.at(-1)!;
  }

  // Other demo posts get 0 to 8 top comments: post 2 has 14 % 9 = 5, and post 9 has none.
  const count = post.id === BUSY ? 24 : post.id > LAST_DEMO ? 0 : (post.id * 7) % 9;
  for (let index = 0; index < count; index++) {
    const [remark = '', answer] = remarks[(post.id + index) % remarks.length]!;
    // Counts down so that the list begins with the newest. On the busy post the latest reply falls
    // 26.3 hours after the post, which is itself dated 30 hours back, so nothing lies in the
    // future.
    const hours = count - index;
    const { id: rid } = add(writerId(post.id + 11 + index), remark, hours);
    // Only answered remarks grow a thread. The busy post's long thread therefore needs an answer
    // in the second row of `remarks`, where its first comment comes from.
    if (!answer) continue;
    let last = add(post.userId, answer, hours + 0.1, { rid });
    for (let turn = 0; turn < (post.id === BUSY && !index ? 22 : index % 3); turn++) {
      const feature = JSON.stringify({ toName: findUser(last.userId)?.nickname, toContent: last.content });
      // Every third turn replies to the comment just before it and quotes its author and text.
      // Ordinary threads have at most two turns, so this happens only in the long one.
      const place = turn % 3 === 2 ? { rid, pid: last.id, feature } : { rid };
      last = add(
        writerId(index + turn + 14),
        chatter[(index + turn) % chatter.length]!,
        hours + 0.2 + turn / 10,
        place,
      );
    }
  }
  return made;
}

const written = lazyState(() => new Map<number, KeptComment[]>());

/** Top comments the newest first, replies the oldest first. Made when somebody asks. */
export function commentsOn(post: Post): KeptComment[] {
  if (!written().has(post.id)) written().set(post.id, demoComments(post));
  return written().get(post.id)!;
}

/**
 * Searches only the lists already made; a demo comment is unknown until its post's comments have
 * been asked for.
 */
export function findComment(id: number | string) {
  const comment = [...written().values()].flat().find((one) => one.id === Number(id));
  if (!comment) throw new Refusal('评论不存在');
  return comment;
}

/** The replies of a thread, or with `rid` 0 the top comments, as a viewer gets them. */
export function threadOf(post: Post, rid: number, viewerId = 0): BlogComment[] {
  return commentsOn(post)
    .filter((comment) => comment.rid === rid)
    .map(({ userId, likes, ...comment }) => {
      const { nickname, avatar } = findUser(userId) ?? {};
      // The recursion goes one level deep, because replies are asked for with a `rid` other than
      // 0.
      const replies = rid ? undefined : threadOf(post, comment.id, viewerId);
      return {
        ...comment,
        userNickname: nickname,
        avatar,
        goodCount: markCount(likes),
        isGoods: likes.users.has(viewerId),
        commentCount: replies?.length,
        firstComment: replies?.[0],
      };
    });
}

/** Returns the id of the comment. */
export function writeComment(post: Post, userId: number, edit: CommentEdit): number {
  const comments = commentsOn(post);
  if (!edit.content?.trim()) throw new Refusal('请输入评论');
  // A reply must name a top comment of this very post, not another reply.
  if (edit.rid && !comments.some(({ id, rid }) => id === edit.rid && !rid)) throw new Refusal('评论不存在');
  const comment = { ...edit, relateId: post.id, id: newId(), userId, createdAt: timeText(), likes: marks() };
  // Adding at opposite ends keeps replies oldest first and top comments newest first.
  if (edit.rid) comments.push(comment);
  else comments.unshift(comment);
  return comment.id;
}
