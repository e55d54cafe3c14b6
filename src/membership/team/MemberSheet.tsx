import { View } from 'react-native';
import type { TeamMember } from '@/shell/api/app/user';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { TeamListStyles as styles } from './TeamListStyles';

interface Props {
  /** The sheet is open while there is one. */
  member?: TeamMember;
  close: () => void;
  /** Absent where the member's own team can't be opened. */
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
      <Text style={styles.choiceText}>{text}</Text>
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
