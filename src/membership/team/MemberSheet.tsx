import { StyleSheet, View } from 'react-native';
import type { TeamMember } from '@/shell/api/app/user';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { BottomSheet } from '@/widgets/BottomSheet';
import { PlainTouchable } from '@/widgets/PlainTouchable';

interface Props {
  /** The sheet is open while there is one. */
  member?: TeamMember;
  close: () => void;
  /** Absent where the way down ends. */
  onTeam?: (member: TeamMember) => void;
}

const openCard = ({ memberId }: TeamMember) => NavigationService.navigate('Card', { userId: memberId });

export function MemberSheet({ member, close, onTeam }: Props) {
  const choice = (text: string, action?: (member: TeamMember) => void) => (
    <PlainTouchable
      style={styles.choice}
      onPress={() => {
        close();
        if (member) action?.(member);
      }}
    >
      <Text style={styles.text}>{text}</Text>
    </PlainTouchable>
  );
  return (
    <BottomSheet visible={!!member} close={close} swipeAnywhere>
      {choice('查看名片', openCard)}
      {onTeam && <View style={styles.line}>{choice('查看下级', onTeam)}</View>}
      <View style={styles.gap}>{choice('取消')}</View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  choice: { height: 56, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16 },
  line: { borderTopWidth: 1, borderColor: palette.border },
  gap: { borderTopWidth: 10, borderColor: palette.bgContent },
});
