import {type RefObject, useEffect, useEffectEvent, useRef} from 'react';

import {useSnackbar} from '@/components/feedback';
import type {MapCamera, Region} from '@/device/map';
import {useText} from '@/hooks/useText';
import {RouteNames} from '@/navigation/RouteNames';
import type {Point} from '@/records/common';
import {initialLocData} from '@/screens/location/shared/initialLocData';
import {usePinAddress} from '@/screens/location/shared/usePinAddress';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectMapRegions, selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {metres} from '@/utils/geo';

import {getMeaningfulAddress} from './getMeaningfulAddress';
import {rideAddressAt} from './rideAddressAt';
import {findClosestPoint, isTooFar, pointOf} from './spotRules';
import {useMapMode} from './useMapMode';

const TOWN = initialLocData.currentLocation;
const span = (degrees: number) => ({latitudeDelta: degrees, longitudeDelta: degrees});
/** For the exact spot: one side of a house or the other. */
const CLOSE_UP = span(0.003);
const AROUND = span(0.01);
const COUNTRY = span(0.5);
/** Within so many metres the map has come to where the app has sent it. */
const ARRIVED_METRES = 100;
/** A point that the map has been sent to, as exactly as the map can stand on it. */
const SAME_METRES = 3;

/** The pin in the middle of the map, while a place or the exact spot of the pick-up is chosen there. */
export function useRidePin(camera: RefObject<MapCamera | null>) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {openSnackbar} = useSnackbar();
  const mode = useMapMode();
  const {pickUpAddress, confirmPickUp, dropAddress, currentLocation, pickupPoints} =
    useAppSelector(selectRideBooking);
  const limit = useAppSelector(state => state.splash.splashData.confirm_location_distance);
  /** Where the app is moving the map. A rest on the way there is none of the customer's. */
  const aim = useRef<Point | null>(null);

  const {pin, lift, drop} = usePinAddress({
    start: TOWN,
    read: names => {
      const {title = '', description = ''} = getMeaningfulAddress(names) ?? {};
      return {addressString: title, subAddress: description};
    },
    onOutside: point => {
      const home = mode === 'spot' && pickUpAddress ? pointOf(pickUpAddress) : TOWN;
      // Where even that is called foreign, the pin stays rather than flies in circles.
      if (metres(point, home) > ARRIVED_METRES) {
        goTo({...home, ...(mode === 'spot' ? CLOSE_UP : COUNTRY)}, 1000);
      }
    },
  });

  function goTo(target: Point & Partial<Region>, durationMs: number) {
    aim.current = target;
    drop(target);
    camera.current?.moveTo(target, durationMs);
  }

  const open = useEffectEvent(() => {
    const known = {
      pickUp: [pickUpAddress, dropAddress],
      dropOff: [dropAddress, pickUpAddress],
      spot: [confirmPickUp, pickUpAddress],
    }[mode ?? 'spot'].find(address => address !== null);
    const start = known ? pointOf(known) : (currentLocation ?? TOWN);
    const {latitude, longitude} = start;
    goTo({latitude, longitude, ...(mode === 'spot' ? CLOSE_UP : AROUND)}, 0);
  });
  useEffect(() => {
    if (mode) {
      open();
    }
  }, [mode]);

  const tell = useEffectEvent(() => {
    const address = rideAddressAt(pin);
    const {lat, long, title} = address;
    AnalyticService.recordEvent('go_booking_dropoff_map_opened', null, {
      lat,
      long,
      title,
      screen_name: RouteNames.RIDE,
    });
    if (!pin.isOutside) {
      dispatch(selectMapRegions({...address, icon: '🇶🇦'}));
    }
  });
  const {status, currentLocation: spot} = pin;
  useEffect(() => {
    if (status === 'named') {
      tell();
    }
  }, [status, spot]);

  /** The ride has its price: the exact spot lies near the place for which it was asked. */
  const priced = mode === 'spot' && dropAddress && pickUpAddress ? pointOf(pickUpAddress) : null;
  function refuseFar(spot: Point): boolean {
    const isFar = priced !== null && isTooFar(spot, priced, limit);
    if (isFar) {
      openSnackbar({
        variant: 'error',
        position: 'top',
        message: text(
          'too_far_from_pickup',
          'The location you selected is quite far from the pickup point.',
        ),
        button: {label: text('OK', 'Ok'), variant: 'grey'},
      });
    }
    return isFar;
  }

  function snapToClosestPoint(region: Region) {
    const suggested = findClosestPoint(region, pickupPoints);
    if (suggested && metres(suggested, region) > SAME_METRES) {
      const {latitude, longitude} = suggested;
      goTo({latitude, longitude}, 700);
    } else {
      drop(region);
    }
  }

  return {
    pin,
    /** Brings the pin to a place that the customer has named. */
    moveTo: (target: Region, durationMs: number) => {
      if (!refuseFar(target)) {
        goTo(target, durationMs);
      }
    },
    onMove: () => {
      if (mode) {
        aim.current = null;
        lift();
      }
    },
    onSettled: (region: Region) => {
      if (!mode || (aim.current && metres(aim.current, region) > ARRIVED_METRES)) {
        return;
      }
      aim.current = null;
      if (priced && refuseFar(region)) {
        goTo({...priced, ...CLOSE_UP}, 1000);
      } else if (priced) {
        // Cars stop best at the suggested points.
        snapToClosestPoint(region);
      } else {
        drop(region);
      }
    },
  };
}
