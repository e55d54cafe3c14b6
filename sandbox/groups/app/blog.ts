/*
 * Answers the blog calls of the sandbox from its stored posts and comments. Post lists are
 * searched first and then cut to a page, and the posts on that page go through `told` with the
 * visitor's id, which is undefined when there is no visitor. Drafts, edits and marks belong to the
 * signed-in user instead. Likes and collections of posts and likes of comments are changed in
 * place by the same `switchMark`.
 */
import { blog as endpoints, type BlogQuery } from '@/shell/api/app/blog';
import { answer, paged, type Call } from '../../endpoints';
import { draftOf, findPost, savePost, searchPosts, told, type KeptPost } from '../../world/home/posts';
import { findComment, threadOf, writeComment } from '../../world/home/posts/comments';
import { switchMark } from '../../world/home/posts/marks';
import { postTags } from '../../world/home/posts/tags';

function pageOf(found: KeptPost[], query: BlogQuery, { visitor }: Call) {
  const { data, total } = paged(found, query);
  return { data: data.map((post) => told(post, visitor?.id)), total };
}

/** Here `userId` is who has marked the posts, not who wrote them. */
const marked =
  (kind: 'likes' | 'collections') =>
  ({ userId, ...query }: BlogQuery, call: Call) => {
    // A missing, zero or non-numeric `userId` becomes 0 or NaN, both falsy, so the caller's own id
    // is used.
    const markerId = Number(userId) || call.user.id;
    // `userId` has been taken out of the query, so the search cannot read the marker as one of its
    // own terms.
    const found = searchPosts(query).filter((post) => post[kind].users.has(markerId));
    return pageOf(found, query, call);
  };

export const blog = answer(endpoints, {
  getAllTagCategoryList: () => postTags(),
  getBlogPage: (query, call) => pageOf(searchPosts(query), query, call),
  getGoodsBlogPage: marked('likes'),
  getCollectBlogPage: marked('collections'),
  getBlogDetail: ({ id }, { visitor }) => told(findPost(id), visitor?.id),

  getBlogDraft(_, { user }) {
    const draft = draftOf(user.id);
    return draft ? told(draft, user.id) : null;
  },
  editBlog(edit, { user }) {
    savePost(user.id, edit);
    return null;
  },

  editBlogGoods({ id }, { user }) {
    switchMark(findPost(id).likes, user.id);
    return null;
  },
  editBlogCollect({ id }, { user }) {
    switchMark(findPost(id).collections, user.id);
    return null;
  },

  getCommonCommentPage: ({ relateId, rid, ...page }, { visitor }) =>
    paged(threadOf(findPost(relateId), Number(rid), visitor?.id), page),
  editCommonComment: (edit, { user }) => writeComment(findPost(edit.relateId), user.id, edit),
  editCommonCommentGoods({ id }, { user }) {
    switchMark(findComment(id).likes, user.id);
    return null;
  },
});
