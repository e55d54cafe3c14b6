import { useState } from 'react';
import { api } from '@/shell/api';
import type { BlogQuery } from '@/shell/api/app/blog';
import type { Id } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { requireLogin, restoreUser } from '@/shell/session';
import { useStore } from '@/shell/store';
import { isUnknown } from '@/widgets/data/known';
import { BlogTypeEnum } from '@/widgets/enums';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { useLoad, usePagedList } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { Pending } from '@/widgets/loading/Pending';
import { PostWaterfall } from '@/widgets/posts/PostWaterfall';
import { Actions } from './Actions';
import { Profile } from './Profile';

const tabs = [
  { title: '视频', fetch: (query: BlogQuery) => api.getBlogPage({ ...query, type: BlogTypeEnum.VIDEO }) },
  { title: '作品', fetch: (query: BlogQuery) => api.getBlogPage({ ...query, type: BlogTypeEnum.TEXT }) },
  { title: '喜欢', fetch: (query: BlogQuery) => api.getGoodsBlogPage(query) },
  { title: '收藏', fetch: (query: BlogQuery) => api.getCollectBlogPage(query) },
];

/** Anybody's public page; without an id, that of the signed-in user. */
export function HomePage({ route }: ScreenProps<'HomePage'>) {
  const ownId = useStore(({ user }) => user.detail.id);
  const userId = route.params.userId || ownId;
  if (!userId) return <Nobody />;
  return <Page key={userId} userId={userId} own={String(userId) === String(ownId)} />;
}

/** After a reload the user is still loading. */
function Nobody() {
  const state = useLoad(() => restoreUser().then(requireLogin), []);
  return <Pending {...state} />;
}

function Page({ userId, own }: { userId: Id; own: boolean }) {
  // Posts have a button to follow their author too: by a stale state, the one here would do the opposite of its label.
  const home = useLoad(() => api.getAnchorHome({ userId }), [userId], { onFocus: true });
  const [title, setTitle] = useState('');
  const posts = usePagedList(({ tab, ...query }: BlogQuery & { tab: number }) => tabs[tab]!.fetch(query), {
    query: { userId, tab: 0 },
  });
  const { tab } = posts.query;
  const show = (choice?: { tab?: number; name?: string }) => void posts.reload({ userId, tab, title, ...choice });

  return (
    <PostWaterfall
      {...posts.list}
      searchText={title}
      onRefresh={() => {
        show();
        void home.reload();
      }}
      header={
        <>
          <Profile userId={userId} profile={home.value ?? {}} unknown={isUnknown(home)} />
          {!own && <Actions userId={userId} profile={home.value} onChange={home.set} />}
          <TopTabStrip tabs={tabs} index={tab} focusedColor="#000" onIndexChange={(index) => show({ tab: index })} />
          <SearchBox
            placeholder="请输入搜索关键词"
            value={title}
            onChange={setTitle}
            onSubmit={(name) => show({ name })}
          />
        </>
      }
    />
  );
}
