import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Banner } from '@/shell/api/app/home';
import { tabBarStyle } from '@/shell/navigation/tabBar';
import { startPush } from '@/shell/push';
import { storage } from '@/shell/storage';

/** An advertisement shows once; any change of its banners makes it a new one. */
async function isNew(ads: Banner[]): Promise<boolean> {
  if (!ads.length) return false;
  const signature = `2${ads.map(({ id }) => id).join('')}`;
  const seen = await storage.find({ key: 'appAd' });
  void storage.save({ key: 'appAd', data: signature });
  return seen !== signature;
}

/** How the app opens: with an advertisement if there is a new one, then with the question for consent. */
export function useLaunch() {
  const navigation = useNavigation();
  /** What covers the screen: nothing yet known, then the advertisement; null once that is settled. */
  const [cover, setCover] = useState<Banner[] | null>([]);
  const [asking, setAsking] = useState(false);

  async function settle() {
    setCover(null);
    navigation.setOptions({ tabBarStyle: tabBarStyle(true) });
    // A user who has refused is asked again at the next start.
    setAsking(!(await storage.find({ key: 'agreement' })));
  }
  return {
    cover,
    settle,
    asking,
    /** Only the first call after the start has an effect. */
    async decide(ads: Banner[]) {
      if (cover?.length !== 0) return;
      if (await isNew(ads)) setCover(ads);
      else await settle();
    },
    answer(agreed: boolean) {
      void storage.save({ key: 'agreement', data: agreed ? 1 : 0 });
      if (agreed) startPush({ badge: false });
      setAsking(false);
    },
  };
}
