import type {Point} from '@/records/common';

import {huawei} from '.';
import type {LocationRequest} from './types';

/** One exact position, with its address. */
const REQUEST: LocationRequest = {priority: 100, interval: 1000, numUpdates: 1, needAddress: true};

/** The last position that the kit knows. Rejects when it knows none. */
export async function readHuaweiPosition(): Promise<Point> {
  const {latitude, longitude} = await huawei.location.getLastLocationWithAddress(REQUEST);
  return {latitude, longitude};
}

/** Has the kit look for the phone, so that a later read finds a position. */
export const refreshHuaweiPosition = () => huawei.location.requestLocationUpdates(REQUEST);
