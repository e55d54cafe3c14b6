import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Banner } from '@/shell/api/app/home';
import { tabBarStyle } from '@/shell/navigation/tabBar';
import { startPush } from '@/shell/push';
import { storage } from '@/shell/storage';

const stored = <Value>(key: string) => storage.load<Value>({ key }).catch(() => undefined);

/** An advertisement shows once; any change of its banners makes it a new one. */
async function isNew(ads: Banner[]): Promise<boolean> {
  if (!ads.length) return false;
  const signature = `2${ads.map(({ id }) => id).join('')}`;
  const seen = await stored('appAd');
  void storage.save({ key: 'appAd', data: signature });
  return seen !== signature;
}

/** Decides once in a run how the app opens, as soon as the advertisements are known. */
export function useLaunch(ads: Banner[] | undefined) {
  const navigation = useNavigation();
  const [stage, setStage] = useState<'undecided' | 'advertising' | 'settled'>('undecided');
  const [asking, setAsking] = useState(false);

  async function settle() {
    setStage('settled');
    navigation.setOptions({ tabBarStyle: tabBarStyle(true) });
    // Who has refused is asked again at the next start.
    setAsking(!(await stored('agreement')));
  }
  const decide = useEffectEvent(async () => {
    if (stage !== 'undecided' || !ads) return;
    if (await isNew(ads)) setStage('advertising');
    else await settle();
  });
  const known = ads !== undefined;
  useEffect(() => {
    if (known) void decide();
  }, [known]);

  return {
    stage,
    settle,
    asking,
    answer(agreed: boolean) {
      void storage.save({ key: 'agreement', data: agreed ? 1 : 0 });
      if (agreed) startPush({ badge: false });
      setAsking(false);
    },
  };
}
