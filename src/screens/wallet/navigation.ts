import {type RouteProp, useIsFocused, useNavigation, useRoute} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useEffect, useEffectEvent} from 'react';

import type {WalletParams} from '@/navigation/verticalParams';

export const useWalletNavigation = () => useNavigation<StackNavigationProp<WalletParams>>();

export const useWalletParams = <Name extends keyof WalletParams>() =>
  useRoute<RouteProp<WalletParams, Name>>().params as WalletParams[Name];

/** Gives the function that leaves only the home on the wallet's stack, also where it began elsewhere. */
export function useReturnHome() {
  const navigation = useWalletNavigation();
  return () => {
    const home = navigation.getState().routes.find(({name}) => name === 'Wallet');
    navigation.reset({index: 0, routes: [{name: 'Wallet', key: home?.key, params: home?.params}]});
  };
}

export function useOnFocus(act: () => void) {
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(act);
  useEffect(() => {
    if (isFocused) {
      onFocus();
    }
  }, [isFocused]);
}
