import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { VenueSignUp } from '@/shell/api/app/meeting';
import { showToast } from '@/shell/dialogs';
import { useTapShield } from '@/shell/TapShield';
import { Text } from '@/shell/text';
import { venueCode } from '@/widgets/data';
import { MeetingStatusEnum, VerifyStatusEnum } from '@/widgets/enums';
import { markRefused, usePagedList, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { CenterModal } from '@/widgets/popups/CenterModal';
import { QrCode } from '@/widgets/sharing/QrCode';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { VenueButton, VenueCard } from './VenueCard';

/** The venues that the user has signed up to, with the code that lets them in. */
export function VenueJoinList() {
  const { list, reload } = usePagedList(api.getMyMeetingUserPage);
  useRefreshFlag(reload);
  const [code, setCode] = useState('');

  const [cancel, busy] = useSubmit(async (meetingId: number) => {
    await api.cancelMeeting({ meetingId }).catch(markRefused);
    showToast({ title: '取消报名成功', icon: 'success' });
    void reload();
  });
  // The list starts over: a second tap would land on another venue's button.
  useTapShield(busy);

  function buttons(signUp: VenueSignUp) {
    const { meeting, status, verifyStatus } = signUp;
    if (verifyStatus !== VerifyStatusEnum.NOT_VERIFY) return null;
    if (status === MeetingStatusEnum.CANCEL) return <VenueButton text="已取消" />;
    return (
      <>
        <VenueButton outlined text="核销二维码" onPress={() => setCode(venueCode(signUp.hashId, signUp.id))} />
        {meeting && <VenueButton text="取消报名" onPress={() => cancel(meeting.id)} />}
      </>
    );
  }

  return (
    <>
      <PagedList
        {...list}
        wrapStyle={CommonStyles.page}
        paddingBottom={0}
        renderItem={({ item }) => (
          <VenueCard
            venue={item.meeting ?? {}}
            stamped={item.verifyStatus === VerifyStatusEnum.VERIFIED}
            note={item.meeting?.distance ? `距您${item.meeting.distance}m` : undefined}
          >
            {buttons(item)}
          </VenueCard>
        )}
      />
      <CenterModal visible={!!code} close={() => setCode('')} style={styles.box}>
        <Text style={CommonStyles.modalTitle}>核销二维码</Text>
        <QrCode value={code} size={180} />
      </CenterModal>
    </>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', paddingBottom: 32 } });
