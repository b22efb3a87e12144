import {closeSheets} from '@/components/sheet/openSheets';
import {showSystemAlert} from '@/device/systemAlert';
import {watchSession} from '@/services/api/session';
import {signOut} from '@/store/auth/signOut';
import {text} from '@/store/splash/texts';

import {resetTo} from './moves';

/** For a customer whose session the back end has ended. Their baskets stay. */
export async function signInAgain() {
  await signOut();
  closeSheets();
  resetTo({name: 'Auth', params: {screen: 'AuthPhoneLogin'}});
}

/** Says why the back end has refused, and leads to the sign-in: it would refuse another try as well. */
export function offerSignIn(message: string) {
  // Two requests may have been refused, and say so one above the other.
  const isSameCustomer = watchSession();
  showSystemAlert({
    title: text('title_for_401', ''),
    message,
    buttons: [
      {
        text: text('OK_lable_for_401', 'OK'),
        onPress: () => void (isSameCustomer() && signInAgain()),
      },
    ],
  });
}
