import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {SavedRideLocation} from '@/records/ride';
import {useAppSelector} from '@/store/hooks';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {wp} from '@/utils/sizing';

import {PlaceRow} from './PlaceRow';
import {PLACE_ICONS, useRideTo} from './savedPlace';

/** A saved place, or one that the customer may still save: that one has no position. */
export type Shortcut = Pick<SavedRideLocation, 'label_type' | 'custom_name'> &
  Partial<SavedRideLocation> & {
    /** In place of the address. */
    sub?: string;
  };

const FORWARD = isRTL() ? 'ri-arrow-left-s-line' : 'ri-arrow-right-s-line';

/** One tap from the rides' first page to a saved place. */
export function GoHomeAddress({item}: {item: Shortcut}) {
  const go = useGo();
  const rideTo = useRideTo();
  const hasPlaces = useAppSelector(state => selectRideBooking(state).savedAddresses.length > 0);
  const {label_type, custom_name, address_text = '', coords, sub} = item;

  const open = () => {
    haptic('impactLight');
    if (coords) {
      rideTo({custom_name, address_text, coords});
    } else if (label_type === 'other' && hasPlaces) {
      go('RIDE_NAVIGATOR', 'GoSavedAddress');
    } else {
      go('RIDE_NAVIGATOR', 'GoAddressSelection', {go_button: label_type});
    }
  };
  return (
    <PlaceRow
      icon={label_type === 'other' ? 'ri-star-line' : PLACE_ICONS[label_type]}
      title={custom_name}
      below={sub || address_text}
      mark={<Icon name={FORWARD} size={wp(20)} color={colors.graphic} />}
      onPress={open}
    />
  );
}
