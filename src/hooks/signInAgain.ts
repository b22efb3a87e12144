import {closeSheets} from '@/components/sheet/openSheets';
import {signOut} from '@/store/auth/signOut';

import {resetTo} from './moves';

/** For a customer whose session the back end has ended. Their baskets stay. */
export async function signInAgain() {
  await signOut();
  closeSheets();
  resetTo({name: 'Auth', params: {screen: 'AuthPhoneLogin'}});
}
