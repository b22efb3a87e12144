import {useNavigation} from '@react-navigation/native';

/** Leaves the screen, if there is one below it. */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) {
      navigation.goBack();
    }
  };
}
