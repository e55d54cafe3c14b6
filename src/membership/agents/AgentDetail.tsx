import { ScrollView } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ApplicationCard } from './ApplicationCard';

export function AgentDetail({ route }: ScreenProps<'AgentDetail'>) {
  const { id } = route.params;
  const { value, ...state } = useLoad(() => api.getAreaApplyDetail({ id }), [id]);
  if (!value?.id) return <Pending {...state} />;
  return (
    <ScrollView style={CommonStyles.page}>
      <ApplicationCard application={value} />
    </ScrollView>
  );
}
