import {CommonActions} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {deviceInfo} from '@/device/deviceInfo';
import {haptic} from '@/device/haptics';
import {askPermission} from '@/device/position';
import {storage} from '@/device/storage';
import {usePresence} from '@/hooks/usePresence';
import {rootNavigationRef} from '@/navigation/rootReference';
import AnalyticService from '@/services/analytics/AnalyticService';

const BUTTONS = {
  share: ['share_location_pressed', 'Share Location'],
  manual: ['enter_address_manually_pressed', 'Enter Address Manually'],
} as const;

/** The splash again, which finds the position; or the map, on which the customer points at it. */
const NEXT = {
  share: {name: 'InitialLoading', params: {screen: 'Splash'}},
  manual: {
    name: 'Common',
    params: {
      screen: 'Location',
      params: {OnlyForLocationChoose: true, splash: true, fromOnboarding: true},
    },
  },
};

async function completeOnboarding(way: keyof typeof NEXT) {
  try {
    await storage.keepItem(STORAGE_KEYS.onboardingRequired, 'false');
    rootNavigationRef.dispatch(CommonActions.reset({index: 0, routes: [NEXT[way]]}));
  } catch (error) {
    console.log('Error completing onboarding:', error);
  }
}

/** Ends the first-run questions, either way of telling where the customer is. */
export function useLocationChoice() {
  const isPresent = usePresence();
  const [isAsking, setIsAsking] = useState(false);

  useEffect(() => AnalyticService.recordEvent('location_onboarding_screen_viewed', null, {}), []);

  const handleLocationPress = async (share: boolean) => {
    const way = share ? 'share' : 'manual';
    const [event, button_name] = BUTTONS[way];
    haptic('impactLight');
    AnalyticService.recordEvent(event, null, {screen_name: 'Location Onboarding', button_name});
    if (share) {
      setIsAsking(true);
      const isAndroid = deviceInfo.systemName === 'android';
      const granted = await askPermission({leadsToSettings: isAndroid});
      setIsAsking(false);
      console.log(`Location permission ${granted ? 'granted' : 'denied'}`);
      // A browser's question leaves the page in use: the customer may have gone on by hand.
      if (!isPresent()) {
        return;
      }
      // Android asks again at the next tap; iOS never does, so the customer goes on without.
      if (!granted && isAndroid) {
        return;
      }
    }
    await completeOnboarding(way);
  };
  return {isAsking, handleLocationPress};
}
