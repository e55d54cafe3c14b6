import { useState } from 'react';
import { api } from '@/shell/api';
import type { BlogPost, BlogQuery } from '@/shell/api/app/blog';
import { BlogTypeEnum } from '@/widgets/enums';
import { usePagedList, useSubmit } from '@/widgets/hooks';
import { switchCollect, switchFollow, switchLike } from '../discovery/postActions';

export type VideoActions = ReturnType<typeof useVideoPosts>['actions'];

type Changes = Record<number, Partial<BlogPost>>;

/** The opened post and those that the server lists after it, with what the viewer has changed on them. */
export function useVideoPosts(opened: BlogPost, filters: Partial<BlogQuery>) {
  const { rows, loading, next, reload } = usePagedList(api.getBlogPage, {
    query: { type: BlogTypeEnum.VIDEO, ...filters, time: opened.createdAt },
  });
  const [byPost, setByPost] = useState<Changes>({});
  const [byAuthor, setByAuthor] = useState<Changes>({});
  const change = (id: number, patch: Partial<BlogPost>) => (known: Changes) => ({
    ...known,
    [id]: { ...known[id], ...patch },
  });

  const [like] = useSubmit(async (post: BlogPost) => {
    if (post.userId) setByPost(change(post.id, await switchLike(post, '取消点赞')));
  });
  const [collect] = useSubmit(async (post: BlogPost) => setByPost(change(post.id, await switchCollect(post))));
  const [follow] = useSubmit(async (post: BlogPost) => {
    if (post.userId) setByAuthor(change(post.userId, await switchFollow(post)));
  });

  return {
    posts: [opened, ...rows].map((post) => ({ ...post, ...byPost[post.id], ...byAuthor[post.userId ?? 0] })),
    /** Of the first page. When it fails, the opened post plays alone. */
    state: { loading: loading && !rows.length, failed: false, reload },
    next,
    actions: { like, collect, follow },
  };
}
