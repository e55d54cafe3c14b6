import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { AnchorRankRow } from '@/shell/api/app/anchor';
import { colors } from '@/shell/colors';
import { humanizedNum } from '@/shell/format';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { AnchorRankEnum } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { Avatar } from '@/widgets/media/Avatar';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { FarmPopupStyles } from '@/widgets/styles/FarmPopupStyles';
import { ringOf } from './look';

const tabs = Object.values(AnchorRankEnum).map((title = '') => ({ title }));
const POPULARITY = 1;
const tagColors = ['rgba(255, 42, 65, 0.6)', undefined, '#7EC3F5', undefined];

export function AnchorRankPanel(sheet: { visible: boolean; close: () => void }) {
  const [type, setType] = useState(0);
  return (
    <BottomSheet {...sheet} style={styles.sheet}>
      <TopTabStrip tabs={tabs} index={type} onIndexChange={setType} focusedColor={palette.text} style={styles.tabs} />
      <Ranking key={type} type={type} />
    </BottomSheet>
  );
}

function Ranking({ type }: { type: number }) {
  const { value, loading, failed, reload } = useLoad(() => api.getAnchorRank({ type }), [type]);
  const rows = value ?? [];
  const note = (words: string) =>
    type === POPULARITY ? (
      <Text style={styles.note}>{words}</Text>
    ) : (
      <Text style={[FarmPopupStyles.tag, styles.tag, { backgroundColor: tagColors[type] }]}>综合</Text>
    );
  return (
    <>
      <PagedList
        list={rows}
        loading={loading}
        failed={failed}
        onRefresh={reload}
        paddingBottom={0}
        keyExtractor={({ userId }) => String(userId)}
        renderItem={({ item, index }) => (
          <Row anchor={item} place={index + 1} note={note('禾苗粉丝团 128人助力')}>
            <Text style={styles.count}>{humanizedNum(item.totalCount)}</Text>
          </Row>
        )}
      />
      {rows[0] && (
        <View style={styles.pinned}>
          <Row anchor={rows[0]} place={1} note={note('距离上一名还差2热度')}>
            <Text style={FarmPopupStyles.support}>{type === POPULARITY ? '加入粉丝团' : '支持'}</Text>
          </Row>
        </View>
      )}
    </>
  );
}

interface RowProps {
  anchor: AnchorRankRow;
  place: number;
  note: ReactNode;
  children: ReactNode;
}

const Row = ({ anchor, place, note, children }: RowProps) => (
  <View style={[FarmPopupStyles.rankItem, styles.row]}>
    <Text style={[styles.place, place <= 3 && styles.best]}>{place}</Text>
    <Avatar uri={anchor.userAvatar} size={50} orDefault bare style={[FarmPopupStyles.avatar, ringOf(anchor.isLive)]} />
    <View style={styles.names}>
      <Text style={FarmPopupStyles.bottomUserName} numberOfLines={1}>
        {anchor.userNickname}
      </Text>
      {note}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  sheet: { height: '60%' },
  tabs: { marginTop: 8 },
  row: { paddingLeft: 8, paddingRight: 16 },
  place: { width: 32, fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: palette.textLight },
  best: { color: palette.primaryText },
  names: { flex: 1, marginRight: 8 },
  tag: { marginTop: 4 },
  note: { marginTop: 4, fontSize: 10, lineHeight: 16, color: palette.textLight },
  count: { fontSize: 14, fontWeight: '500' },
  pinned: { paddingBottom: 10, backgroundColor: colors.surface, boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.06)' },
});
