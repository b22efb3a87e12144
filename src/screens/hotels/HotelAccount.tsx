import {lazyPage} from '@/components/lazyPage';
import {useAppSelector} from '@/store/hooks';

import {useHotelBack} from './bookings/useHotelBack';

// Loaded as everywhere else: a page that is also imported at once would be part of every start.
const Account = lazyPage(() => import('@/screens/account/shared/Account'));

/** The customer's account among the tabs of hotels. */
export function HotelAccount() {
  const hasCare = useAppSelector(state => state.splash.splashData.support_chat_enabled_in_hotels);
  const goBack = useHotelBack();
  return <Account type={hasCare ? 'hotel' : undefined} onBack={goBack} />;
}
