import {readHuaweiPosition} from '@/device/huawei/position';
import {hasPermission, readPosition} from '@/device/position';
import {useLoad} from '@/hooks/useLoad';
import type {Point} from '@/records/common';
import {MAX_DISTANCE} from '@/store/app/comparePlace';
import {useAppSelector} from '@/store/hooks';
import {metres} from '@/utils/geo';

/** A phone that cannot tell where it is counts as far. The limit is in kilometres. */
async function isAddressFarFromCurrentLocation(
  isHuawei: boolean,
  address: Point | undefined,
  limit: number,
): Promise<boolean> {
  if (!address?.latitude || !address.longitude) {
    return false;
  }
  try {
    const phone = await (isHuawei ? readHuaweiPosition() : readPosition('exact'));
    return metres(phone, address) / 1000 > limit;
  } catch {
    return true;
  }
}

/** It does not ask for the location permission; without that there is no warning. */
export function useIsFarFromPhone(place: Point | undefined): boolean {
  const isHuawei = useAppSelector(state => state.app.isHuawei);
  const limit = useAppSelector(state => state.splash.splashData.max_distance ?? MAX_DISTANCE);
  const {reply} = useLoad(
    async () => (await hasPermission()) && isAddressFarFromCurrentLocation(isHuawei, place, limit),
    place,
  );
  return reply === true;
}
