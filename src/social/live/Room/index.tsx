import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard } from '@/platform/keyboard';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { useLoad } from '@/widgets/hooks';
import { reportUnlessTold } from '@/widgets/hooks/reportUnlessTold';
import { Gradient } from '@/widgets/layout/Gradient';
import { LightStatusBar } from '../LightStatusBar';
import { RemoteViews } from '../RemoteViews';
import { useLiveRoom } from '../useLiveRoom';
import { AnchorRankPanel } from './AnchorRankPanel';
import { Comments, type CommentsHandle } from './Comments';
import { ExplainedProductCard } from './ExplainedProductCard';
import { Happenings } from './Happenings';
import { RoomBar, type Panel } from './RoomBar';
import { RoomGoodsPanel } from './RoomGoodsPanel';
import { RoomHeader } from './RoomHeader';
import { RoomMoreMenu } from './RoomMoreMenu';

/** A live room as its viewers see it. Comments leave through the server, and come back from the anchor's room. */
export const Room = ({ route: { params } }: ScreenProps<'Room'>) => <Watching key={params.id} id={params.id} />;

function Watching({ id }: { id: Id }) {
  const { top, bottom } = useSafeAreaInsets();
  const { value: detail } = useLoad(() => api.getRoomDetail({ id }), [id]);
  const comments = useRef<CommentsHandle>(null);
  const { engine, remoteUids } = useLiveRoom(id, 'audience', {
    onReady: ({ join }) => void join().catch(reportUnlessTold),
    onMessage: (text) => comments.current?.add(text),
  });
  const [showProduct, setShowProduct] = useState(true);
  const [panel, setPanel] = useState<Panel>();
  const sheet = (name: Panel) => ({ visible: panel === name, close: () => setPanel(undefined) });

  return (
    <Gradient down colors={['#3B3358', '#141823']} style={styles.page}>
      <LightStatusBar />
      <RemoteViews engine={engine} uids={remoteUids} />
      <AboveKeyboard style={styles.overlay}>
        <View style={[styles.block, { marginTop: top + HEADER, marginBottom: Math.max(bottom, 20) }]}>
          <View style={styles.above}>
            <View style={styles.talk}>
              <Happenings />
              <Comments ref={comments} detail={detail} />
            </View>
            {showProduct && <ExplainedProductCard spu={{}} handleClose={() => setShowProduct(false)} />}
          </View>
          <RoomBar roomId={id} detail={detail} onOpen={setPanel} />
        </View>
      </AboveKeyboard>
      <RoomHeader detail={detail} />
      <AnchorRankPanel {...sheet('rank')} />
      <RoomGoodsPanel {...sheet('goods')} roomId={id} />
      <RoomMoreMenu {...sheet('more')} />
    </Gradient>
  );
}

const HEADER = 136;
// Where nothing is displayed, swipes reach the pictures behind.
const through = { pointerEvents: 'box-none' } as const;

const styles = StyleSheet.create({
  page: { flex: 1 },
  overlay: { flex: 1, ...through },
  block: { flex: 1, marginHorizontal: 12, ...through },
  above: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', gap: 8, ...through },
  talk: { flex: 1, alignSelf: 'stretch', justifyContent: 'flex-end', ...through },
});
