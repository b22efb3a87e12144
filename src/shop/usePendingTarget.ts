import {useNavigationState} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {closeSheets} from '@/components/sheet/openSheets';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import type {NotificationFlow} from '@/store/services/notificationFlow';
import {updateNotificationFlow} from '@/store/services/servicesSlice';

import {useTargetOf} from './useTargetOf';

/** Requests that have opened the sign-in. They are dropped when the guest leaves it without signing in. */
const asked = new WeakSet<NotificationFlow>();

/**
 * Opens what a link, notice or advert asked for, once, over the page that shows. A request that needs
 * an account waits for the sign-in. Mounted with the home tabs: before them there is nothing to open
 * a page over.
 */
export function usePendingTarget() {
  const dispatch = useAppDispatch();
  const request = useAppSelector(state => state.services.notificationFlow);
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const isSigningIn = useNavigationState(state => state.routes.some(({name}) => name === 'Auth'));
  const targetOf = useTargetOf();
  const gate = useSignInGate();

  const act = useEffectEvent((pending: NotificationFlow) => {
    const target = targetOf(pending);
    if (target) {
      closeSheets();
    }
    if (target?.needsSignIn && !isLogin && !asked.has(pending)) {
      asked.add(pending);
      gate();
      return;
    }
    // The vendor page finds its product in the request and clears it then.
    dispatch(updateNotificationFlow(target?.isForVendor ? {...pending, fromDeals: true} : null));
    if (target && (isLogin || !target.needsSignIn)) {
      target.open();
    }
  });

  useEffect(() => {
    if (request && !request.fromDeals && !isSigningIn) {
      act(request);
    }
  }, [request, isLogin, isSigningIn]);
}
