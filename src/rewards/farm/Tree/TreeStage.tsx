import { useIsFocused } from '@react-navigation/native';
import { useEffect, type Ref } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { TreeAction, TreeStatusEnum } from '@/widgets/enums/farm';
import { farmColors, farmPicture } from '../pictures';
import { playSound } from '../scene/playSound';
import { SpeechBubble, type Speaker } from '../scene/SpeechBubble';
import { useLoop } from '../scene/useLoop';
import { growthPercent, type GrowingTree } from './orchard';
import type { Care } from './useOrchard';

export const tools = {
  water: { vessel: 'kettle.png', flow: 'watering.gif' },
  fertilizer: { vessel: 'fertilizer.png', flow: 'fertilize.gif' },
};

/** How far up its picture a tree of each stage reaches. */
const heights = [210, 240, 320, 350];

interface Props {
  tree: GrowingTree;
  caring?: Care;
  voice: Ref<Speaker>;
  onHarvest: () => void;
}

/** The tree that is being tended. */
export function TreeStage({ tree, caring, voice, onHarvest }: Props) {
  const focused = useIsFocused();
  const percent = growthPercent(tree);
  return (
    <View style={styles.stage}>
      <SwayingTree uri={tree.treeImage} />
      <SpeechBubble
        ref={voice}
        phrases={TreeAction}
        tail="left"
        style={[styles.bubble, { bottom: (heights[tree.status] ?? heights.at(-1)!) + FOOT }]}
      />
      {caring && focused && <Pouring care={caring} />}
      {tree.status === TreeStatusEnum.HARVEST && (
        <GradientButton
          text="👉 收获果实 🎉"
          gradientStart="#FFB23E"
          gradientEnd="#FF6A1F"
          style={styles.harvest}
          onPress={onHarvest}
        />
      )}
      <View style={styles.growth}>
        <Text style={styles.name} numberOfLines={1}>
          {tree.sapling?.name}
        </Text>
        <View style={styles.frame} role="progressbar" aria-label="成长" aria-valuenow={percent}>
          <View style={[styles.filled, { width: Math.min(100, Math.max(10, percent)) }]} />
        </View>
        <Text style={styles.percent}>{percent}%</Text>
      </View>
    </View>
  );
}

function SwayingTree({ uri }: { uri?: string }) {
  const skewX = useLoop(5000, ['0deg', '0.9deg', '1.2deg', '0.9deg', '0deg', '-0.9deg', '-1.2deg', '-0.9deg', '0deg']);
  return (
    <Animated.View style={[styles.rooted, { transform: [{ skewX }] }]}>
      <Image source={{ uri }} style={styles.tree} resizeMode="contain" />
    </Animated.View>
  );
}

function Pouring({ care }: { care: Care }) {
  const rotate = useLoop(1500, care === 'water' ? ['-32deg', '-44deg', '-32deg'] : ['-100deg', '-112deg', '-100deg']);
  useEffect(() => (care === 'water' ? playSound('watering.wav') : undefined), [care]);
  return (
    <View style={styles.pouring} role="img" aria-label={care === 'water' ? '正在浇水' : '正在施肥'}>
      <Image source={farmPicture(tools[care].flow)} style={styles.flow} />
      <Animated.View style={[styles.vessel, { transform: [{ rotate }] }]}>
        <Image source={farmPicture(tools[care].vessel)} style={styles.tool} />
      </Animated.View>
    </View>
  );
}

/** The room for the growth bar under the picture. */
const FOOT = 16;

const styles = StyleSheet.create({
  stage: { position: 'absolute', bottom: '3%', width: 375, height: 375 + FOOT, alignItems: 'center' },
  rooted: { transformOrigin: '50% 90%', pointerEvents: 'none' },
  tree: { width: 375, height: 375 },
  bubble: { left: 156, maxWidth: 144 },
  pouring: { position: 'absolute', left: 165, top: 170, width: 170, height: 160, pointerEvents: 'none' },
  vessel: { position: 'absolute', right: 0 },
  tool: { width: 100, height: 100 },
  flow: { position: 'absolute', bottom: -12, width: 100, height: 100 },
  harvest: {
    position: 'absolute',
    bottom: 56,
    height: 44,
    borderWidth: 2,
    borderRadius: 22,
    borderColor: colors.inverse,
  },
  growth: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: farmColors.shade,
  },
  name: { maxWidth: 100, fontSize: 14, fontWeight: 'bold', color: colors.inverse },
  frame: { width: 104, height: 15, padding: 1, borderWidth: 1, borderRadius: 8, borderColor: colors.inverse },
  filled: { height: 11, borderRadius: 6, backgroundColor: '#FFD84D' },
  percent: { fontWeight: '600', color: '#FFE9A8' },
});
