import {useEffect, useEffectEvent} from 'react';
import {AppState} from 'react-native';

import {onAppEvent} from '@/device/appEvents';
import {openedLinks} from '@/device/openedLinks';
import AnalyticService from '@/services/analytics/AnalyticService';
import InAppStoryService from '@/services/stories/InAppStoryService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {removeExpiredInteractions} from '@/store/interactions/interactionsSlice';

import {initAndroidLocationServiceSDK} from './huawei';
import {deferredLink, handleUrl} from './links';
import {initialiseNotificationFunctions} from './notices';
import {useHasHome, useIsAtHome} from './useHasHome';

const openNow = (url: string) => void handleUrl({url, isFromBackground: true});

/** What the app measures, and listens to, starts once and without holding up the first screen. */
function startServices() {
  void AnalyticService.initConfig().catch((error: unknown) =>
    console.error('Analytics did not start:', error),
  );
  AnalyticService.requestATT();
  void initAndroidLocationServiceSDK();
  void initialiseNotificationFunctions().catch(() => {});
  InAppStoryService.init();
  void deferredLink.openAgain();
  void openedLinks
    .getInitial()
    .then(async url => {
      if (url) {
        await handleUrl({url, isFromBackground: false});
      }
    })
    .catch(() => {});
}

/** Connects the running app to the phone: notices, links, stories. The root mounts it once. */
export function useOutside() {
  const dispatch = useAppDispatch();
  const customerId = useAppSelector(({auth}) => (auth.isLogin ? auth.userData.id : undefined));
  const hasHome = useHasHome();
  const isAtHome = useIsAtHome();

  const openDeferred = useEffectEvent(() => {
    const url = AnalyticService.consumePendingAdjustDeeplink();
    if (url) {
      if (!hasHome) {
        void deferredLink.keep(url);
      }
      openNow(url);
    }
  });

  useEffect(() => {
    startServices();
    const stops = [
      openedLinks.onOpened(openNow),
      onAppEvent('ownLinkTapped', openNow),
      onAppEvent('adjust_deeplink', () => openDeferred()),
    ];
    return () => stops.forEach(stop => stop());
  }, []);

  useEffect(() => {
    const dropExpired = () => dispatch(removeExpiredInteractions());
    dropExpired();
    const subscription = AppState.addEventListener(
      'change',
      state => state === 'active' && dropExpired(),
    );
    return () => subscription.remove();
  }, [dispatch]);

  useEffect(() => {
    if (hasHome) {
      openedLinks.forgetInitial();
      void deferredLink.forget();
    }
  }, [hasHome]);

  useEffect(() => {
    if (customerId) {
      InAppStoryService.setUserId(String(customerId));
    }
  }, [customerId]);

  useEffect(() => {
    if (customerId && isAtHome) {
      void InAppStoryService.showOnboardingStories();
    }
  }, [customerId, isAtHome]);
}
