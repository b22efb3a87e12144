import {ServiceType} from '@/constants/enumerations';
import type {HospitalityParams} from '@/navigation/verticalParams';

export type Half = 'hotels' | 'flights';
type Params = NonNullable<HospitalityParams['HospitalitySearchScreen']>;

/** What `flights_feature_clicked` calls the way in. Any other is a banner. */
const ENTRY_POINTS: Partial<Record<string, string>> = {
  push_notification: 'deep_link',
  flight_booking_list: 'post_booking',
  hotel_booking_list: 'profile',
  home_row: 'home',
  home_services: 'home',
  platform_details: 'home',
  direct: 'home',
};

export const entryPointOf = (source: string) => ENTRY_POINTS[source] ?? 'banner';

/** The half that the way in asks for; without one, the half that was looked at last. */
export function openingHalf({serviceType, entrySource}: Params, last: string): Half {
  if (serviceType !== undefined) {
    return serviceType === ServiceType.FLIGHTS ? 'flights' : 'hotels';
  }
  if (entrySource === 'flight_booking_list') {
    return 'flights';
  }
  return entrySource !== 'hotel_booking_list' && last === 'flights' ? 'flights' : 'hotels';
}
