import { StyleSheet, View } from 'react-native';
import { WebPage } from '@/platform/web';
import { isWebUrl } from '@/platform/webUrl';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { eventPageOf } from './eventPage';

/** An event's own web page. The booking page takes its place, so that the way back skips it. */
export function ActivitySpuDetail({ route }: ScreenProps<'ActivitySpuDetail'>) {
  const { spuId } = route.params;
  const { value, ...state } = useLoad(() => api.getProductDetail({ spuId }), [spuId]);
  const url = eventPageOf(value?.appointmentSetting);
  return (
    <View style={CommonStyles.page}>
      {isWebUrl(url) ? <WebPage url={url} /> : <Pending {...state} emptyText="暂无活动介绍" />}
      <RoundBackButton />
      <GradientButton
        text="立即报名"
        gradientStart={palette.primary}
        style={styles.button}
        onPress={() => NavigationService.replace('ShopSpuDetail', { spuId })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ button: { position: 'absolute', bottom: 50, alignSelf: 'center', width: 120 } });
