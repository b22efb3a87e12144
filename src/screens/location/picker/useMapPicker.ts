import {useEffect, useEffectEvent, useRef, useState} from 'react';

import type {MapCamera, Region} from '@/device/map';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import type {Point} from '@/records/common';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import {initialLocData} from '@/screens/location/shared/initialLocData';
import {usePhonePosition} from '@/screens/location/shared/usePhonePosition';
import {usePinAddress} from '@/screens/location/shared/usePinAddress';
import {hasChosenPlace} from '@/store/auth/signOut';
import {useAppSelector, useReadState} from '@/store/hooks';
import {metres} from '@/utils/geo';

/** So long the pin waits for the phone's position before the map's middle is named. */
const PATIENCE_MS = 4000;

/** A few houses around the pin. */
const CLOSE_UP = {
  latitudeDelta: 0.0041909090909090915,
  longitudeDelta: 0.0019136363636363637,
};

/** The edited address, else the last delivery place, else the middle of town. */
function firstRegion(edited: Partial<Point> | undefined, last: DeliveryDetails | null): Region {
  const {latitude, longitude} = [edited, last].find(place => place?.latitude) ?? {};
  return latitude && longitude
    ? {latitude, longitude, ...CLOSE_UP}
    : initialLocData.currentLocation;
}

/** The map, the pin in its middle, and the phone's own place. */
export function useMapPicker(edited: Partial<Point> | undefined, isForBasket = false) {
  const text = useText();
  const notify = useNotice();
  const readState = useReadState();
  const camera = useRef<MapCamera>(null);
  const last = useAppSelector(state => state.app.deliveryDetails);
  const [region] = useState(() => firstRegion(edited, last));
  // Without a known place the map begins in the middle of town, and the pin waits for the phone's.
  // Whoever has only pressed on over the map of a first start has chosen nothing, also where that
  // map has rounded its middle.
  const isKnown = Boolean(edited) || metres(region, initialLocData.currentLocation) >= 10;

  const {pin, lift, drop} = usePinAddress({
    start: region,
    onOutside: () =>
      notify(
        text(
          'out_dlvr_dscrptn',
          'We apologize for the inconvenience. Unfortunately, the selected location is currently outside our delivery coverage area for this country.',
        ),
        {title: text('out_dlvr_ttle', 'Out of Delivery Area'), isDismissible: true},
      ),
  });
  const moveTo = (point: Point) => {
    drop(point);
    camera.current?.moveTo({...point, ...CLOSE_UP}, 500);
  };
  const position = usePhonePosition({
    onFound: moveTo,
    onMissing: isRefused => {
      drop(pin.currentLocation);
      if (!isRefused) {
        notify(text('something_went_wrong', 'Something went wrong.'), {title: ''});
      }
    },
  });

  const begin = useEffectEvent(() => {
    if (isKnown) {
      drop(region);
    }
    if (!edited) {
      void position.locate();
    }
    if (isForBasket && isKnown && hasChosenPlace(readState())) {
      // The map still shows the phone, but the pin stays at the place that the basket was filled for.
      position.stop();
    }
  });
  useEffect(() => begin(), []);
  const isWaiting = position.isLocating && !isKnown && pin.status === 'moving';
  const stopWaiting = useEffectEvent(() => drop(region));
  useEffect(() => {
    const timer = isWaiting ? setTimeout(() => stopWaiting(), PATIENCE_MS) : undefined;
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return {
    camera,
    region,
    pin,
    position,
    isWaiting,
    /** To a place that the customer has found. */
    goTo: (place: Point) => {
      position.stop();
      moveTo(place);
    },
    onMove: () => {
      position.stop();
      lift();
    },
    onSettled: (point: Point) => {
      if (!isWaiting) {
        drop(point);
      }
    },
  };
}
