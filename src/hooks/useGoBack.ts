import {useNavigation} from '@react-navigation/native';

/**
 * Leaves the screen, if there is one below it. Once: a second quick tap meets the screen on its way out, and
 * would close the next one too.
 */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused() && navigation.canGoBack()) {
      navigation.goBack();
    }
  };
}
