import { useEffect, useEffectEvent } from 'react';
import { api } from '@/shell/api';
import type { ShopApply } from '@/shell/api/app/user/shopApplication';
import { showNotice } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { useLoad } from '@/widgets/hooks';
import { leave } from '@/widgets/navigation/leave';
import { isOtherKind, kindOf, type Kind } from './kinds';

type Navigation = ScreenProps['navigation'];

export function refuseOtherKind(apply: ShopApply | null | undefined, wanted: Kind, navigation: Navigation) {
  showNotice(
    `您已申请${kindOf(apply?.shopType)?.title ?? ''}，不可申请${wanted.title},请注册新账户或者联系管理员`,
    () => leave(navigation),
  );
}

/** Closes the screen in front: the status takes its place, or shows again if it is earlier in the stack. */
export function giveWayToStatus(navigation: Navigation) {
  if (!navigation.isFocused()) return;
  const below = navigation.getState().routes.some(({ name }) => name === 'ApplicationStatus');
  NavigationService[below ? 'navigate' : 'replace']('ApplicationStatus');
}

/**
 * Loads the user's application for a screen of one kind. One of the other kind is refused, and one that
 * `belongsToStatus` leads to the status screen; in both cases it is `barred`.
 */
export function useApplication(kind: Kind, navigation: Navigation, belongsToStatus: (apply: ShopApply) => boolean) {
  const { value: apply, ...state } = useLoad(async () => (await api.getShopApply()) || null, [kind]);
  const barred = !!apply && (isOtherKind(apply, kind) || belongsToStatus(apply));

  const turnAway = useEffectEvent(() => {
    if (!navigation.isFocused()) return;
    if (isOtherKind(apply, kind)) refuseOtherKind(apply, kind, navigation);
    else giveWayToStatus(navigation);
  });
  useEffect(() => {
    if (barred) turnAway();
  }, [barred]);
  return { apply, barred, state };
}

/** As HTML; empty while it loads, and when it can't be had. */
export const useAgreement = ({ articleId }: Kind) =>
  useLoad(() => api.getArticle({ id: articleId }), [articleId]).value?.content ?? '';
