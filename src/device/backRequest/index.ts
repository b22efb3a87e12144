import {useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';

import type {UseBackRequest} from './types';

export const useBackRequest: UseBackRequest = (isActive, onBack) => {
  const answer = useEffectEvent(onBack);

  useEffect(() => {
    if (!isActive) {
      return undefined;
    }
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      answer();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
};
