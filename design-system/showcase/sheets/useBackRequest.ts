/*
 * Consumes the hardware back press while a caller is active, and lets it through otherwise.
 */
import {useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';

/** Answers the system's back request while `active`. */
export function useBackRequest(active: boolean, onBack: () => void) {
  const answer = useEffectEvent(() => {
    onBack();
    // True stops the press here, so neither earlier listeners nor the system's default act on it.
    return true;
  });

  useEffect(() => {
    if (!active) {
      return undefined;
    }
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => answer());
    return () => subscription.remove();
  }, [active]);
}
