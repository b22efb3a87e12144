import {KeyConstants} from '@/constants/buildSettings';
import {rootNavigationRef} from '@/navigation/rootReference';

/** In a browser the kit has an address of its own, so that a reload stays there. */
export function openDevPage() {
  if (KeyConstants.IS_DEV_MODE && location.pathname === '/kit') {
    rootNavigationRef.navigate('DevKit');
  }
}
