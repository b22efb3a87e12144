import {Platform, ToastAndroid} from 'react-native';

/** A few words in Android's own style, which stay when the app closes. Other systems have none. */
export function showSystemToast(message: string) {
  if (Platform.OS === 'android') {
    ToastAndroid.show(message, ToastAndroid.SHORT);
  }
}
