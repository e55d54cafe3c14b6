import { useRef, useState } from 'react';
import { locate } from '@/platform/location';
import { api } from '@/shell/api';
import type { Venue, VenueQuery } from '@/shell/api/app/meeting';
import { showToast } from '@/shell/dialogs';
import { useTapShield } from '@/shell/TapShield';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { markRefused, usePagedList, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { placesLeft, VenueButton, VenueCard } from './VenueCard';

/** The venues that can be joined, with their distance from the phone. */
export function VenueList() {
  const [search, setSearch] = useState('');
  const position = useRef<ReturnType<typeof locate>>(undefined);

  // The phone is asked once. After a refusal the list stays empty until the user asks for it.
  async function fetchNearby(query: VenueQuery) {
    const first = !position.current;
    const point = await (position.current ??= locate());
    if (point !== 'refused') return api.getMeetingPage({ ...query, ...point });
    return first ? { data: [], total: 0 } : api.getMeetingPage(query);
  }
  const { list, reload } = usePagedList(fetchNearby);
  useRefreshFlag(reload);

  const [join, busy] = useSubmit(async (meetingId: number) => {
    await api.joinMeeting({ meetingId }).catch(markRefused);
    showToast({ title: '报名成功', icon: 'success' });
    void reload();
  });
  // The list starts over: a second tap would land on another venue's button.
  useTapShield(busy);

  function signButton(venue: Venue) {
    if (placesLeft(venue) <= 0) return <VenueButton text="人数已满" />;
    return venue.isSignUp ? <VenueButton text="已报名" /> : <VenueButton text="报名" onPress={() => join(venue.id)} />;
  }

  return (
    <PagedList
      {...list}
      wrapStyle={CommonStyles.page}
      paddingBottom={0}
      header={
        <SearchBox
          style={CommonStyles.bg}
          placeholder="请搜索"
          value={search}
          onChange={setSearch}
          onSubmit={(title) => reload({ title })}
        />
      }
      renderItem={({ item }) => <VenueCard venue={item}>{signButton(item)}</VenueCard>}
    />
  );
}
