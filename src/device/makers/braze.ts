import Braze from '@braze/react-native-sdk';

import {MESSAGING} from '@/constants/buildSettings';

import {deviceInfo} from '../deviceInfo';
import type {Messaging, StandardProfile} from '../messaging/types';

let isStarted = false;

/** The native half waits for its key, and drops what it is told before. */
function braze() {
  if (!isStarted) {
    Braze.initialize(MESSAGING[deviceInfo.systemName], MESSAGING.endpoint);
    isStarted = true;
  }
  return Braze;
}

const SETTERS: Record<keyof StandardProfile, (value: string) => void> = {
  first_name: value => braze().setFirstName(value),
  last_name: value => braze().setLastName(value),
  email: value => braze().setEmail(value),
  phone: value => braze().setPhoneNumber(value),
  country: value => braze().setCountry(value),
  language: value => braze().setLanguage(value),
  gender: value => braze().setGender(value === 'male' ? 'm' : 'f'),
  home_city: value => braze().setHomeCity(value),
};

/** An iPhone drops a place whose accuracy nobody names. The phone is asked for its place to within this. */
const PLACE_METRES = 100;

type Month = Parameters<typeof Braze.setDateOfBirth>[1];

export const messaging: Messaging = {
  logCustomEvent: (name, properties) => braze().logCustomEvent(name, properties),
  logPurchase: ({product, price, currency, quantity, properties}) =>
    braze().logPurchase(product, price, currency, quantity, properties),
  changeUser: id => braze().changeUser(id),
  setCustomUserAttribute: (name, value) => braze().setCustomUserAttribute(name, value),
  setStandardProfile(profile) {
    for (const [field, value] of Object.entries(profile)) {
      SETTERS[field as keyof StandardProfile](value);
    }
  },
  setDateOfBirth: (year, month, day) => braze().setDateOfBirth(year, month as Month, day),
  setLastKnownLocation: ({latitude, longitude}) =>
    braze().setLastKnownLocation(latitude, longitude, null, PLACE_METRES),
  hideCurrentInAppMessage: () => braze().hideCurrentInAppMessage(),
  // The package draws its messages itself.
  onInAppMessage: () => () => {},
};
