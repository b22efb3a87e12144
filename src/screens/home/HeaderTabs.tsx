import {Suspense, useEffect} from 'react';

import {lazyPage} from '@/components/lazyPage';
import {PageBoundary} from '@/components/PageBoundary';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setTreasureItemVisible} from '@/store/treasure/treasureSlice';

import {useEndedOrders, useLiveOrders, useRideHistory} from './live/useHomeOrders';
import {useHomeVertical} from './useHomeVertical';

const BannerInfoSheet = lazyPage(() => import('./popUps/BannerInfoSheet'));

/** What runs for as long as home is there. It takes no room. */
export function HeaderTabs() {
  const dispatch = useAppDispatch();
  const hasTreasureOnTop = useAppSelector(state => state.splash.splashData.showTreasureOnTop);
  const hasBannerInfo = useAppSelector(state => state.home.bannerInfo !== null);
  useHomeVertical();
  useLiveOrders();
  useEndedOrders();
  useRideHistory();
  useEffect(() => {
    if (hasTreasureOnTop) {
      dispatch(setTreasureItemVisible(true));
    }
  }, [dispatch, hasTreasureOnTop]);
  return (
    hasBannerInfo && (
      <PageBoundary fallback={null}>
        <Suspense fallback={null}>
          <BannerInfoSheet />
        </Suspense>
      </PageBoundary>
    )
  );
}
