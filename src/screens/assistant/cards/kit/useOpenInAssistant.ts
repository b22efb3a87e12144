import {useNavigation} from '@react-navigation/native';

import type {Go} from '@/hooks/useGo';

/** Opens a screen of the app over the chat: `open('Common', 'VendorDetails', {vendor_id})`. */
export function useOpenInAssistant(): Go {
  const navigation = useNavigation();
  return (navigatorName, screenName, ...[params]) =>
    navigation.navigate('MovaroAIDynamicModal', {
      navigatorName,
      screenName,
      params: {...params, isMovaroAI: true},
    });
}
