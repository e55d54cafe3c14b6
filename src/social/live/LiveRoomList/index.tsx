import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { usePagedList } from '@/widgets/hooks';
import { caretLeftIcon } from '@/widgets/icons/caret-left';
import { Icon } from '@/widgets/icons/Icon';
import { videoCameraFillIcon } from '@/widgets/icons/video-camera-fill';
import { PagedList } from '@/widgets/lists/PagedList';
import { LightStatusBar } from '../LightStatusBar';
import { RoomTile } from './RoomTile';

const goLive = () => NavigationService.navigate('OpenRoom');

/** The list is the same whichever is chosen. */
const menu: [label: string, open?: () => void][] = [
  ['推荐'],
  ['主播', goLive],
  ['主页', () => NavigationService.navigate('HomePage')],
  ['关注'],
];

export function LiveRoomList() {
  const { top, bottom } = useSafeAreaInsets();
  const { list } = usePagedList(api.getRoomPage);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <LightStatusBar />
      <Header />
      <PagedList
        {...list}
        numColumns={2}
        paddingBottom={0}
        wrapStyle={styles.sheet}
        contentContainerStyle={styles.rooms}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <RoomTile room={item} />}
      />
      <PlainTouchable style={[styles.goLive, { bottom: bottom + 32 }]} onPress={goLive}>
        <Icon icon={videoCameraFillIcon} color={colors.inverse} />
        <Text style={styles.goLiveText}>开直播</Text>
      </PlainTouchable>
    </View>
  );
}

function Header() {
  const [chosen, setChosen] = useState('推荐');
  return (
    <View style={styles.header}>
      <IconButton aria-label="返回" icon={caretLeftIcon} color={colors.inverse} onPress={NavigationService.goBack} />
      {menu.map(([label, open]) => (
        <PlainTouchable
          key={label}
          style={styles.entry}
          onPress={() => {
            setChosen(label);
            open?.();
          }}
        >
          <Text style={[styles.label, label === chosen && styles.chosen]}>{label}</Text>
        </PlainTouchable>
      ))}
      <TextInput style={styles.search} placeholder="搜主播，抢福利" placeholderTextColor={palette.textLight} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#141823' },
  header: { height: 56, flexDirection: 'row', alignItems: 'center', paddingRight: 12 },
  entry: { height: 44, paddingRight: 14, justifyContent: 'center' },
  label: { fontSize: 16, color: 'rgba(255, 255, 255, 0.7)' },
  chosen: { fontWeight: 'bold', color: colors.inverse },
  search: {
    flex: 1,
    minWidth: 0,
    height: 32,
    paddingVertical: 0,
    paddingHorizontal: 12,
    borderRadius: 16,
    fontSize: 12,
    color: colors.inverse,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden', backgroundColor: colors.surface },
  rooms: { paddingTop: 12, paddingHorizontal: 5 },
  goLive: {
    position: 'absolute',
    right: 16,
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 22,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: palette.primaryText,
    boxShadow: '0 4px 12px rgba(255, 42, 65, 0.35)',
  },
  goLiveText: { fontSize: 14, fontWeight: '500', color: colors.inverse },
});
