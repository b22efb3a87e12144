import {LayoutAnimation, Platform} from 'react-native';
import {configureReanimatedLogger, ReanimatedLogLevel} from 'react-native-reanimated';

import {fillCryptoGlobals} from '@/device/crypto/globals';
import {correctPressPlaces} from '@/device/pressPlace';
import {loadSharedScripts} from '@/device/sharedScripts';

fillCryptoGlobals();
loadSharedScripts();
correctPressPlaces();

try {
  configureReanimatedLogger({level: ReanimatedLogLevel.warn, strict: false});
} catch {
  // Only the log differs.
}

// Else pages slide up with an iPhone's keyboard, and a chat that scrolls to its end meanwhile stops short.
if (Platform.OS === 'ios') {
  LayoutAnimation.configureNext = () => {};
}
