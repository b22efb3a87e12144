import {useEffect, useEffectEvent} from 'react';
import {BackHandler} from 'react-native';

import type {BackRequest} from './types';

export const useBackRequest: BackRequest['useBackRequest'] = (isActive, onBack) => {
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

export const useBackButton: BackRequest['useBackButton'] = () => {};
