import Account from '@/screens/account/shared/Account';
import {useAppSelector} from '@/store/hooks';

/** The customer's account among the tabs of hotels. */
export default function HotelAccount() {
  const hasCare = useAppSelector(state => state.splash.splashData.support_chat_enabled_in_hotels);
  return <Account type={hasCare ? 'hotel' : undefined} />;
}
