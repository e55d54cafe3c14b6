import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, type Ref } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { CowAction } from '@/widgets/enums/farm';
import { farmPicture } from '../pictures';
import { playSound } from '../scene/playSound';
import { SpeechBubble, type Speaker } from '../scene/SpeechBubble';
import { useLoop } from '../scene/useLoop';
import type { DressItem } from './dress';

const parts = {
  body: 'cow-body.png',
  hand: 'cow-hand.png',
  head: 'cow-head.png',
  face: 'expression1.png',
  eatingEyes: 'expression2.png',
  chewing: 'expression2-mouse.gif',
  grass: 'grassIcon.png',
};
export const cowPictures = Object.values(parts);

interface Props {
  eating: boolean;
  dressList: DressItem[];
  voice: Ref<Speaker>;
}

export function CowFigure({ eating, dressList, voice }: Props) {
  useMoo();
  return (
    <View style={CowStyles.cow}>
      <View style={CowStyles.shadow} />
      <Image source={farmPicture(parts.body)} style={CowStyles.body} />
      <Image source={farmPicture(parts.hand)} style={[CowStyles.hand, CowStyles.rightHand]} />
      <Head eating={eating} worn={dressList.filter(({ active }) => active)} />
      {eating ? (
        <EatingHand />
      ) : (
        <Image source={farmPicture(parts.hand)} style={[CowStyles.hand, CowStyles.leftHand]} />
      )}
      <SpeechBubble ref={voice} phrases={CowAction} tail="right" style={CowStyles.bubble} />
    </View>
  );
}

function Head({ eating, worn }: { eating: boolean; worn: DressItem[] }) {
  // Down and up within two seconds, then half a second of rest.
  const nod = useLoop(2500, [0, 1.5, 3, 1.5, 0, 0]);
  const layers = eating ? [parts.head, parts.eatingEyes, parts.chewing] : [parts.head, parts.face];
  return (
    <Animated.View style={[CowStyles.head, { transform: [{ translateY: nod }] }]}>
      {layers.map((name) => (
        <Image key={name} source={farmPicture(name)} style={CowStyles.head} />
      ))}
      {worn.map(({ className, img, text }) => (
        <Image key={className} source={farmPicture(img)} style={CowStyles[className]} aria-label={`戴着${text}`} />
      ))}
    </Animated.View>
  );
}

/** Leads a bunch of grass to the mouth, bite by bite. */
function EatingHand() {
  const rotate = useLoop(1200, ['-65deg', '-80deg', '-65deg']);
  return (
    <Animated.View style={[CowStyles.hand, CowStyles.leftHand, { transform: [{ rotate }] }]}>
      <Image source={farmPicture(parts.grass)} style={CowStyles.grass} aria-label="正在吃草" />
      <Image source={farmPicture(parts.hand)} style={CowStyles.arm} />
    </Animated.View>
  );
}

/** Once in a visit, some time within ten seconds. */
function useMoo() {
  const heard = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (heard.current) return;
      let hush = () => {};
      const moo = () => {
        heard.current = true;
        hush = playSound('cow.wav');
      };
      const timer = setTimeout(moo, Math.ceil(Math.random() * 10_000));
      return () => {
        clearTimeout(timer);
        hush();
      };
    }, []),
  );
}

// The cow's middle lies 114 from the left of its pictures.
const CowStyles = StyleSheet.create({
  cow: { position: 'absolute', bottom: '5%', width: 228, height: 350, pointerEvents: 'none' },
  shadow: {
    position: 'absolute',
    left: 64,
    bottom: -42,
    width: 100,
    height: 100,
    borderRadius: 50,
    backgroundColor: 'rgba(28, 66, 40, 0.22)',
    transform: [{ scaleX: 1.6 }, { scaleY: 0.28 }],
  },
  body: { position: 'absolute', bottom: 0, width: 200, height: 230 },
  head: { position: 'absolute', width: 190, height: 150 },
  hand: { position: 'absolute', top: 160, width: 40, height: 100, transformOrigin: '20px 12px' },
  leftHand: { left: 48, transform: [{ rotate: '14deg' }] },
  rightHand: { left: 140, transform: [{ rotate: '-14deg' }] },
  arm: { position: 'absolute', width: 40, height: 100 },
  grass: { position: 'absolute', left: -8, top: 28, width: 105, height: 105, transform: [{ rotate: '50deg' }] },
  hat: { position: 'absolute', top: -15, left: 40, width: 150, height: 150 },
  sunglasses: { position: 'absolute', top: 45, left: 40, width: 150, height: 150 },
  tie: { position: 'absolute', top: 118, left: 77, width: 75, height: 75 },
  bubble: { left: -64, bottom: 314, width: 120 },
});
