import {useEffect, useRef, useState} from 'react';

import {HOME_COUNTRY_NAMES} from '@/constants/buildSettings';
import {REST_MS} from '@/device/map/rest';
import {type NamedPoint, namesOf, siteOf} from '@/device/places';
import type {Point} from '@/records/common';
import {type PinTexts, readPinTexts} from '@/screens/location/shared/addressTexts';
import {replyText} from '@/services/api/replyText';
import {HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';
import {useAppSelector} from '@/store/hooks';
import {metres} from '@/utils/geo';
import {createAnswers} from '@/utils/latest';

export type PinAddress = PinTexts & {
  /** The point under the pin when it last stood still. */
  currentLocation: Point;
  /** "unnamed": nobody could tell the address. */
  status: 'moving' | 'asking' | 'named' | 'unnamed';
  /** The last named place was in a country that nobody delivers to. */
  isOutside: boolean;
  /** The customer may go on with this point. */
  enableButton: boolean;
};

type Options = {
  start: Point;
  /** Picks the texts to show from the geocoder's results. */
  read?: (names: NamedPoint[]) => PinTexts;
  /** The pin stands in a country that nobody delivers to. */
  onOutside?: (point: Point) => void;
};

/** After this wait for the geocoder the point can be confirmed without a name. */
const PATIENCE_MS = 5000;

/** Standing again where it stood, the pin needs no new name. */
const SAME_PLACE_METRES = 1;

const NAMELESS = {addressString: '', subAddress: '', enableButton: false};

/** The last name is the widest. Where geocoders write the country in some other way, its code tells. */
function isAtHome(names: readonly NamedPoint[]): boolean {
  const widest = names.at(-1);
  return (
    HOME_COUNTRY_NAMES.some(name => widest?.formatted_address.includes(name)) ||
    names.some(({address_components}) =>
      address_components.some(
        ({short_name, types}) =>
          types.includes('country') && short_name === HOME_PHONE_COUNTRY.iso2,
      ),
    )
  );
}

/**
 * The address under a pin that stands in the middle of a moving map. Name and verdict always belong
 * to the point where the pin stands: each rest is looked up once, and an answer for an older one
 * counts no more.
 */
export function usePinAddress({start, read = readPinTexts, onOutside}: Options) {
  const isHuawei = useAppSelector(state => state.app.isHuawei);
  const isRestricted = useAppSelector(state => state.splash.splashData.country_restriction);
  const [answers] = useState(createAnswers);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const asked = useRef<Point | null>(null);
  const [pin, setPin] = useState<PinAddress>({
    ...NAMELESS,
    currentLocation: {latitude: start.latitude, longitude: start.longitude},
    status: 'moving',
    isOutside: false,
  });

  const forget = () => {
    clearTimeout(timer.current);
    answers.cancel();
    asked.current = null;
  };
  useEffect(() => {
    return () => {
      clearTimeout(timer.current);
      answers.cancel();
    };
  }, [answers]);

  const lookUp = async (point: Point) => {
    const isLatest = answers.begin();
    // Without a name the back end still decides whether it delivers there.
    const goOnNameless = () =>
      isLatest() && setPin(last => ({...last, status: 'unnamed', enableButton: !last.isOutside}));
    const patience = setTimeout(goOnNameless, PATIENCE_MS);
    try {
      const names = await (isHuawei ? siteOf(point) : namesOf(point));
      if (!isLatest()) {
        return;
      }
      const isOutside = isRestricted === true && !isAtHome(names);
      setPin({
        ...read(names),
        currentLocation: point,
        status: 'named',
        isOutside,
        enableButton: !isOutside,
      });
      if (isOutside) {
        onOutside?.(point);
      }
    } catch (error) {
      console.warn('Geocoding error:', replyText(error, ''));
      if (isLatest()) {
        // Another stop at this place asks again.
        asked.current = null;
      }
      goOnNameless();
    } finally {
      clearTimeout(patience);
    }
  };

  return {
    pin,
    /** The map has begun to move: the name and the country test no longer hold. */
    lift: () => {
      forget();
      setPin(last => ({...last, ...NAMELESS, status: 'moving'}));
    },
    /** The map rests at this point, or is being moved there by the app. */
    drop: ({latitude, longitude}: Point) => {
      // A map's region is a point too, but its span must not reach requests or the stored place.
      const point = {latitude, longitude};
      if (asked.current && metres(asked.current, point) < SAME_PLACE_METRES) {
        return;
      }
      forget();
      asked.current = point;
      setPin(last => ({...last, ...NAMELESS, currentLocation: point, status: 'asking'}));
      timer.current = setTimeout(() => void lookUp(point), REST_MS);
    },
  };
}
