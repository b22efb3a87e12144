import {haptic} from '@/device/haptics';
import {showSystemAlert} from '@/device/systemAlert';
import {resetTo} from '@/hooks/moves';
import {useText} from '@/hooks/useText';
import {signOut} from '@/store/auth/signOut';
import {persistedStore} from '@/store/store';

/** Signs out and shows the home tabs as a guest sees them. */
export async function logoutNow(): Promise<void> {
  await signOut();
  // Drawing the tabs would hold the writing back, and a reload meanwhile would find the customer.
  await persistedStore.flush();
  resetTo({name: 'Bottom', params: {screen: 'Home'}});
}

/** Gives the function behind a "Log out" button, which asks before it signs out. */
export function useLogout() {
  const text = useText();
  const LogOutConform = () => {
    haptic('impactLight');
    showSystemAlert({
      title: text('Logout', 'Sign out'),
      message: text('Are_you_sur_you_want_to_logout', 'Are you sure you want to log out?'),
      buttons: [
        {text: text('CANCEL_button_for_logout_alert', 'Cancel'), style: 'cancel'},
        {
          text: text('LOGOUT_button_for_logout_alert', 'Sign out'),
          style: 'destructive',
          onPress: () => void logoutNow(),
        },
      ],
      cancellable: true,
    });
  };
  return LogOutConform;
}
