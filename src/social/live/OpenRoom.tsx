import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import backdrop from '@/asset/img/live/common/open-room-bg.jpg';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { LiveRoom } from '@/shell/api/app/room';
import { colors } from '@/shell/colors';
import { art, picture } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { store } from '@/shell/store';
import { Text, TextInput } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { IconButton } from '@/widgets/buttons/IconButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { formatTime } from '@/widgets/data/time';
import { useLoad, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { hashIcon } from '@/widgets/icons/hash';
import { Icon, type IconShape } from '@/widgets/icons/Icon';
import { listBulletsIcon } from '@/widgets/icons/list-bullets';
import { pencilSimpleIcon } from '@/widgets/icons/pencil-simple';
import { xIcon } from '@/widgets/icons/x';
import { LightStatusBar } from './LightStatusBar';

const COVER = picture('resource/kivo/live-cover1.png');

/** Only the settings do anything yet. */
const tools: [label: string, icon: string, onPress?: () => void][] = [
  ['翻转', 'xuanzhuan'],
  ['美化', 'meihua'],
  ['道具', 'daoju'],
  ['清晰度', 'qingxidu'],
  ['活动区', 'huodongqu'],
  ['上热门', 'shangremen'],
  ['商品', 'shangping'],
  ['分享', 'fenxiang'],
  ['任务', 'renwu'],
  ['设置', 'shezhi', () => NavigationService.navigate('NavPlus', { type: 'anchor' })],
];

function newRoom(name: string): LiveRoom {
  const { id, nickname } = store.getState().user.detail;
  const inMinutes = (minutes: number) => formatTime(Date.now() + minutes * 60_000, 'yyyy-M-d h:m:s');
  return {
    name,
    coverImg: COVER,
    shareImg: COVER,
    feedsImg: COVER,
    startTime: inMinutes(11),
    endTime: inMinutes(23 * 60),
    anchorName: nickname,
    anchorUserId: id,
    closeComment: 1,
  };
}

/** An anchor names a room and goes live; anybody else is led to the rights that this takes. */
export function OpenRoom({ navigation }: ScreenProps<'OpenRoom'>) {
  const { top, bottom } = useSafeAreaInsets();
  const [title, setTitle] = useState('正在直播');
  const identity = useLoad(() => api.getUserIdentity(), []);
  useRefreshFlag(identity.reload);
  const isAnchor = !!identity.value?.anchorLevel;

  const [start] = useSubmit(async () => {
    // An anchor who taps before the identity has come must not be taken for somebody without rights.
    const who = identity.value ?? (await api.getUserIdentity());
    if (!navigation.isFocused()) return;
    if (!who?.anchorLevel) return NavigationService.navigate('Authority');
    const id = await api.editRoom(newRoom(title));
    // A user who has left meanwhile must not find their camera on.
    if (id && navigation.isFocused()) NavigationService.navigate('AnchorRoom', { id });
  }, '');

  return (
    <View style={[styles.page, { paddingTop: top + 8, paddingBottom: bottom + 56 }]}>
      <LightStatusBar />
      <Image source={backdrop} resizeMode="stretch" style={styles.backdrop} />
      <IconButton
        aria-label="关闭"
        icon={xIcon}
        size={24}
        color={colors.inverse}
        style={styles.close}
        onPress={NavigationService.goBack}
      />
      <RoomBox title={title} onTitle={setTitle} />
      <View style={styles.tools}>
        {tools.map(([label, icon, onPress]) => (
          <PlainTouchable key={label} style={styles.tool} disabled={!onPress} onPress={onPress}>
            <Image source={art(`${icon}-icon`)} style={styles.toolIcon} />
            <Text style={styles.white}>{label}</Text>
          </PlainTouchable>
        ))}
      </View>
      <GradientButton
        text="开始带货直播"
        gradientStart={isAnchor ? '#9CAC5F' : '#333'}
        gradientEnd={isAnchor ? '#819D5C' : '#333'}
        style={styles.start}
        onPress={() => start()}
      />
    </View>
  );
}

const RoomBox = ({ title, onTitle }: { title: string; onTitle: (title: string) => void }) => (
  <View style={styles.box}>
    <View style={styles.head}>
      <View style={styles.cover}>
        <Image source={{ uri: COVER }} style={styles.backdrop} />
        <Text style={styles.caption}>更换封面</Text>
      </View>
      <View style={styles.fields}>
        <View style={styles.line}>
          <TextInput aria-label="直播间标题" style={styles.title} value={title} onChangeText={onTitle} />
          <Icon icon={pencilSimpleIcon} size={16} color={colors.inverse} />
        </View>
        <View style={styles.line}>
          <Text style={styles.white}>开启位置</Text>
          <Icon icon={caretRightIcon} size={12} color={colors.inverse} />
        </View>
      </View>
    </View>
    <View style={styles.choices}>
      <Choice icon={listBulletsIcon} text="选择分类" />
      <Choice icon={hashIcon} text="选择话题" />
    </View>
  </View>
);

const Choice = ({ icon, text }: { icon: IconShape; text: string }) => (
  <View style={styles.line}>
    <Icon icon={icon} size={14} color={colors.inverse} />
    <Text style={styles.white}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: '#141823' },
  backdrop: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  close: { alignSelf: 'flex-start', marginLeft: 8 },
  white: { color: colors.inverse },
  box: { width: '80%', marginTop: 16, padding: 12, borderRadius: 10, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  head: { flexDirection: 'row', gap: 12 },
  cover: { width: 60, height: 60, borderRadius: 6, overflow: 'hidden', justifyContent: 'flex-end' },
  caption: {
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  fields: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1, minWidth: 0, height: 40, padding: 0, fontSize: 18, fontWeight: '500', color: colors.inverse },
  choices: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(255, 255, 255, 0.2)',
  },
  tools: { marginTop: 'auto', marginBottom: 32, paddingHorizontal: 16, flexDirection: 'row', flexWrap: 'wrap' },
  tool: { width: '20%', paddingVertical: 12, alignItems: 'center', gap: 4 },
  toolIcon: { width: 30, height: 30 },
  start: { width: '64%', height: 48, borderRadius: 24, alignSelf: 'center' },
});
