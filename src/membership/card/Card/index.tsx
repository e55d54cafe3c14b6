import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { Pending } from '@/widgets/loading/Pending';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ActionBar } from './ActionBar';
import { CardFace } from './CardFace';

/** The name card of the user that the route names, or else the signed-in user's own. */
export function Card({ route }: ScreenProps<'Card'>) {
  const ownId = useStore((state) => state.user.detail.id);
  const isOther = !!route.params.userId;
  const userId = route.params.userId || ownId;
  const { value: card, ...state } = useLoad(async () => (userId ? api.getMyBusinessCard({ userId }) : null), [userId]);
  useRefreshFlag(state.reload);
  const { open, previewer } = usePreviewer();

  if (!card || !userId)
    return (
      <View style={CommonStyles.page}>
        <Pending {...state} />
      </View>
    );
  const showCode = () => card.weChatQr && open([card.weChatQr]);
  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={isOther && styles.other}>
      {!isOther && (
        <PlainTouchable style={styles.edit} onPress={() => NavigationService.navigate('CreateCard', { id: card.id })}>
          <Text style={styles.editText}>编辑名片</Text>
        </PlainTouchable>
      )}
      <CardFace card={card} userId={userId} onCode={showCode} />
      <ActionBar card={card} userId={userId} isOther={isOther} onCode={showCode} />
      {previewer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  other: { paddingTop: 12 },
  edit: { alignSelf: 'flex-end', height: 44, paddingHorizontal: 16, justifyContent: 'center' },
  editText: { fontSize: 14, color: palette.primaryText },
});
