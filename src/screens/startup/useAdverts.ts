import {useEffect, useState} from 'react';

import {hideLaunchScreen} from '@/device/launchScreen';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {updateNotificationFlow} from '@/store/services/servicesSlice';

import {advertRequest} from './advertRequest';
import {leaveStart} from './leaveStart';

export const PAGE_MS = 5000;

const leave = () => leaveStart({name: 'Bottom', params: {screen: 'Home'}});

/** Moves through the adverts by itself; after the last one, or a tap, the home screen opens. */
export function useAdverts() {
  const dispatch = useAppDispatch();
  const adverts = useAppSelector(state => state.splash.splashData.splachscreen) ?? [];
  const [index, setIndex] = useState(0);
  const isLast = index >= adverts.length - 1;

  useEffect(hideLaunchScreen, []);
  useEffect(() => {
    const timer = setTimeout(() => (isLast ? leave() : setIndex(index + 1)), PAGE_MS);
    return () => clearTimeout(timer);
  }, [index, isLast]);

  const openItem = (tapped: number) => {
    const advert = adverts[tapped];
    if (!advert) {
      return;
    }
    if (advert.platform_id) {
      dispatch(updatePlatformId(advert.platform_id));
    }
    dispatch(updateNotificationFlow(advertRequest(advert)));
    leave();
  };

  const turn = (step: 1 | -1) => {
    if (step === 1 && isLast) {
      leave();
    } else {
      setIndex(Math.max(0, index + step));
    }
  };
  return {adverts, index, openItem, turn, skip: leave};
}
