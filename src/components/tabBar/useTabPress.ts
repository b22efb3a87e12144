import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import {useEffect, useEffectEvent} from 'react';

import {PlatformType} from '@/constants/enumerations';
import {emitAppEvent} from '@/device/appEvents';
import {haptic} from '@/device/haptics';
import AnalyticService from '@/services/analytics/AnalyticService';
import {GetPlatformName} from '@/services/platformName';
import {saveHandleOnPress} from '@/store/common/commonSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {setFragmentIndex} from '@/store/orders/ordersSlice';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {setBottomActive} from '@/store/treasure/treasureSlice';

/** The tabs that stand for a vertical, as the click event names them. */
const VERTICALS: Partial<Record<string, {source: string; type: string; id: PlatformType}>> = {
  Home: {source: 'Home', type: 'Home', id: PlatformType.RESTAURANT},
  Grocery: {source: 'apps', type: 'Platform', id: PlatformType.GROCERY},
  Market: {source: 'apps', type: 'Platform', id: PlatformType.MARKET},
};

function recordTabClick(routeName: string) {
  const {source = null, type = null, id = null} = VERTICALS[routeName] ?? {};
  AnalyticService.recordEvent('Bottom_Tab_Click', null, {
    click_source: source,
    ui_block: 'bottom_nav_bar',
    target_type: type,
    target_id: id,
    target_vertical: id ? GetPlatformName(id) : '',
    platform_id: id,
  });
}

/** What a press on a home tab does besides opening it. `primary` is the tab that "home" means. */
export function useTabPress({state, navigation}: BottomTabBarProps, primary: string) {
  const dispatch = useAppDispatch();
  const isHomeAsked = useAppSelector(({common}) => common.isHandleOnPress);
  const current = state.routes[state.index]?.name ?? primary;

  const press = (routeName: string) => {
    recordTabClick(routeName);
    haptic('impactMedium');
    if (routeName === 'Market') {
      dispatch(updatePlatformId(PlatformType.MARKET));
    }
    if (routeName === 'MyOrders') {
      dispatch(setFragmentIndex(0));
    }
    if (routeName !== current) {
      navigation.navigate(routeName);
    } else if (routeName === primary) {
      emitAppEvent('onHomeTapped');
    }
  };

  // Treasures float on these tabs alone.
  useEffect(() => {
    dispatch(setBottomActive(current in VERTICALS));
  }, [current, dispatch]);

  const goHome = useEffectEvent(() => {
    press(primary);
    dispatch(saveHandleOnPress(false));
  });
  useEffect(() => {
    if (isHomeAsked) {
      goHome();
    }
  }, [isHomeAsked]);

  return press;
}
