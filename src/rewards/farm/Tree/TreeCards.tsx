import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { TreeStatusList } from '@/widgets/enums/farm';
import { farmColors, farmPicture } from '../pictures';
import type { GrowingTree } from './orchard';

const art = { card: 'sapling-tree-bg.png', check: 'check-circle-fill.png', close: 'close_fill.png' };
export const cardPictures = Object.values(art);

interface Props {
  trees: GrowingTree[];
  currentId?: number;
  onSwitch: (treeId: number) => void;
  onGiveUp: (treeId: number) => void;
}

/** A card for each tree. A long press brings out the crosses that give trees up. */
export function TreeCards({ trees, currentId, onSwitch, onGiveUp }: Props) {
  const [closeMode, setCloseMode] = useState(false);
  return trees.map(({ id, sapling, status, treeImage }) => (
    <View key={id} style={styles.place}>
      <PlainTouchable
        role="radio"
        aria-checked={id === currentId}
        style={styles.card}
        onLongPress={() => setCloseMode(!closeMode)}
        onPress={() => {
          setCloseMode(false);
          onSwitch(id);
        }}
      >
        <Image source={farmPicture(art.card)} style={styles.ground} resizeMode="stretch" />
        {sapling && (
          <>
            <Image source={{ uri: treeImage }} style={styles.tree} resizeMode="contain" />
            <Text style={styles.name} numberOfLines={2}>
              {sapling.name} {TreeStatusList[status]}
            </Text>
          </>
        )}
        {id === currentId && <Image source={farmPicture(art.check)} style={styles.check} />}
      </PlainTouchable>
      {closeMode && (
        <PlainTouchable style={styles.close} aria-label={`删除${sapling?.name ?? '果树'}`} onPress={() => onGiveUp(id)}>
          <Image source={farmPicture(art.close)} style={styles.cross} />
        </PlainTouchable>
      )}
    </View>
  ));
}

const styles = StyleSheet.create({
  place: { marginTop: 8 },
  card: { width: 64, minHeight: 68, alignItems: 'center' },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  tree: { width: 44, height: 44, marginTop: 4 },
  name: { marginBottom: 6, fontSize: 10, lineHeight: 14, textAlign: 'center', color: farmColors.ink },
  check: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 18,
    height: 18,
    borderRadius: 9,
    backgroundColor: colors.inverse,
  },
  close: { position: 'absolute', top: -14, left: -14, padding: 10 },
  cross: { width: 20, height: 20, borderRadius: 10, backgroundColor: '#666' },
});
