/*
 * Serves the colour scheme as an external store, in which an override wins over the browser's
 * preference.
 */
import {useSyncExternalStore} from 'react';
import {Appearance} from 'react-native';

import type {Scheme} from './scheme';

// A browser offers no override, so the page keeps it itself.
let override: Scheme | undefined;
/**
 * Appearance announces only the browser's own changes, so an override has to notify these itself.
 */
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  const subscription = Appearance.addChangeListener(listener);
  return () => {
    listeners.delete(listener);
    subscription.remove();
  };
}

function currentScheme(): Scheme {
  return override ?? (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light');
}

export function useDeviceScheme(): Scheme {
  return useSyncExternalStore(subscribe, currentScheme);
}

export function setDeviceScheme(scheme: Scheme) {
  // Set before the listeners run, because they make React read the scheme again.
  override = scheme;
  listeners.forEach(listener => listener());
}
