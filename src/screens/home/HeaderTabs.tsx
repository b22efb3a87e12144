import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setTreasureItemVisible} from '@/store/treasure/treasureSlice';

import {useLiveOrders, useRideHistoryOnFocus} from './live/useHomeOrders';
import {BannerInfoSheet} from './popUps/BannerInfoSheet';

/** What runs for as long as home is there. It takes no room. */
export function HeaderTabs() {
  const dispatch = useAppDispatch();
  const hasTreasureOnTop = useAppSelector(state => state.splash.splashData.showTreasureOnTop);
  useLiveOrders();
  useRideHistoryOnFocus();
  useEffect(() => {
    if (hasTreasureOnTop) {
      dispatch(setTreasureItemVisible(true));
    }
  }, [dispatch, hasTreasureOnTop]);
  return <BannerInfoSheet />;
}
