import {Appearance, useColorScheme} from 'react-native';

import type {Scheme} from './scheme';

/** The colour scheme of the device; light when it states no preference. */
export function useDeviceScheme(): Scheme {
  return useColorScheme() === 'dark' ? 'dark' : 'light';
}

/** Overrides the device's scheme for the whole application, until it is closed. */
export function setDeviceScheme(scheme: Scheme) {
  Appearance.setColorScheme(scheme);
}
