import {Linking, Share} from 'react-native';

import {isKnownAddress} from './schemes';
import type {Links} from './types';

export const {canOpenOutside, openOutside, share}: Links = {
  canOpenOutside: async address =>
    isKnownAddress(address) && (await Linking.canOpenURL(address).catch(() => false)),

  openOutside: async address => {
    if (!isKnownAddress(address)) {
      return false;
    }
    try {
      await Linking.openURL(address);
      return true;
    } catch {
      return false;
    }
  },

  share: async (message, title) => {
    const {action} = await Share.share({message, title});
    return action !== Share.dismissedAction;
  },
};
