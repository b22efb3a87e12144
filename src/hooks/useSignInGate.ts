import {StackActions, useNavigation} from '@react-navigation/native';

import {showSystemAlert} from '@/device/systemAlert';
import {useReadState} from '@/store/hooks';

import {useText} from './useText';

type Options = {
  /** Says first why an account is needed, and lets the guest stay. */
  ask?: {message: string};
  /** The sign-in takes the place of the present screen. */
  replace?: boolean;
};

/**
 * `if (!gate()) return;` before anything that needs an account. A guest gets to the sign-in, which
 * leads back to the same page.
 */
export function useSignInGate() {
  const navigation = useNavigation();
  const text = useText();
  const readState = useReadState();

  return ({ask, replace = false}: Options = {}): boolean => {
    if (readState().auth.isLogin) {
      return true;
    }
    const signIn = () => {
      const target = {screen: 'AuthPhoneLogin'} as const;
      if (replace) {
        navigation.dispatch(StackActions.replace('Auth', target));
      } else {
        navigation.navigate('Auth', target);
      }
    };
    if (ask) {
      showSystemAlert({
        title: text('LOGIN', 'Login'),
        message: ask.message,
        buttons: [
          {text: text('CANCEL', 'Cancel'), style: 'cancel'},
          {text: text('LOGIN', 'Login'), onPress: signIn},
        ],
        cancellable: true,
      });
    } else {
      signIn();
    }
    return false;
  };
}
