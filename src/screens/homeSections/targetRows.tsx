import {useIsFocused} from '@react-navigation/native';
import {useEffect, useRef} from 'react';

import {haptic} from '@/device/haptics';
import type {Target} from '@/records/common';
import type {HomeBanner, RowKind, RowOf} from '@/records/homeRows';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getBannerAttributes} from '@/services/analytics/bannerAttribution';
import useMovaroServices from '@/shop/useMovaroServices';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {addInteraction} from '@/store/interactions/interactionsSlice';
import {setHomeIsLoading} from '@/store/listing/filterSlice';

import {RetryPaymentCard} from './RetryPaymentCard';
import {RowFrame} from './RowFrame';
import {BannerItemThree} from './shared/BannerItemThree';

export function BannerRow({row}: {row: RowOf<RowKind.BANNERS>}) {
  const dispatch = useAppDispatch();
  const {handleAllTypeNavigation} = useMovaroServices();
  const [first] = row.items;
  if (!first) {
    return null;
  }

  function open(banner: HomeBanner, placement?: string) {
    const attributes = getBannerAttributes(banner, 'Landing', 'banner_click', placement);
    haptic('impactMedium');
    dispatch(addInteraction(attributes));
    AnalyticService.recordEvent('Banner Clicked', null, attributes);
    handleAllTypeNavigation(banner);
  }

  return (
    <RowFrame title={row.title ?? row.Header}>
      <BannerItemThree
        items={row.items}
        isCarousel={first.vSize !== undefined}
        placement="home_carousel"
        onItemClicked={open}
      />
    </RowFrame>
  );
}

/** Never for a guest: the landing on show may still be that of a customer who has signed out. */
export function RetryPaymentRow({row}: {row: RowOf<RowKind.RETRY_PAYMENT>}) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const {handleAllTypeNavigation} = useMovaroServices();
  const {title, description, image, action} = row;
  const [target] = row.items;

  // The customer may come back having paid, and only a new landing takes the card away.
  const wasOpened = useRef(false);
  useEffect(() => {
    if (isFocused && wasOpened.current) {
      wasOpened.current = false;
      dispatch(setHomeIsLoading(true));
    }
  }, [isFocused, dispatch]);

  function open(opened: Target) {
    wasOpened.current = true;
    handleAllTypeNavigation(opened);
  }

  return (
    isLogin && (
      <RetryPaymentCard
        {...{title, description, image, action}}
        onPress={target && (() => open(target))}
      />
    )
  );
}
