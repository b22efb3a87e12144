import {haptic} from '@/device/haptics';
import type {VoucherEntry} from '@/records/voucher';
import useMovaroServices from '@/shop/useMovaroServices';
import {useAppDispatch} from '@/store/hooks';
import {coffeeStationMapScreenOr} from '@/store/listing/coffeeStationMap';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {withoutRouteKeys} from '@/utils/routeKeys';

/** Leads to where a voucher can be used. */
export function useOpenVoucher() {
  const dispatch = useAppDispatch();
  const {navigateToScreen} = useMovaroServices();
  return (entry: VoucherEntry) => {
    const {navigateTo, platform_id} = entry;
    if (!navigateTo) {
      return;
    }
    haptic('impactLight');
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    const target = {screen: navigateTo.screen, params: withoutRouteKeys(entry)};
    navigateToScreen(coffeeStationMapScreenOr(platform_id, target), navigateTo.stack);
  };
}
