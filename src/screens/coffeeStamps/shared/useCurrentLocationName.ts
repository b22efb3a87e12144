import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {AppState} from 'react-native';

import {usePresence} from '@/hooks/usePresence';
import type {Point} from '@/records/common';

import {getCurrentLocationForStamps} from './stampLocation';

type Known = {coords?: Point | null; locationName?: string | null};

/** Where the customer looks for coffee; found anew whenever the page or the app comes to the front. */
export function useCurrentLocationName(enabled: boolean, initial: Known = {}) {
  const isFocused = useIsFocused();
  const isPresent = usePresence();
  const isRunning = useRef(false);
  const [location, setLocation] = useState({
    coords: initial.coords ?? null,
    locationName: initial.locationName ?? null,
    ready: Boolean(initial.coords),
    locationPermissionDenied: false,
  });

  const refresh = useEffectEvent((mayAsk: boolean) => {
    if (isRunning.current) {
      return;
    }
    isRunning.current = true;
    void getCurrentLocationForStamps({mayAsk}).then(({coords, locationName, isGps}) => {
      isRunning.current = false;
      if (isPresent()) {
        setLocation({coords, locationName, ready: true, locationPermissionDenied: !isGps});
      }
    });
  });

  useEffect(() => {
    if (!enabled || !isFocused) {
      return undefined;
    }
    refresh(true);
    // Android's prompt sends the app away and back, so asking on a return would never end.
    const watch = AppState.addEventListener('change', state => {
      if (state === 'active') {
        refresh(false);
      }
    });
    return () => watch.remove();
  }, [enabled, isFocused]);

  return location;
}
