import {useNavigation} from '@react-navigation/native';

import {useCustomModal} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {share} from '@/device/links';
import {customerContactPress} from '@/hooks/useContact';
import {useGo} from '@/hooks/useGo';
import {useSignInGate} from '@/hooks/useSignInGate';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';

type ProScreen = 'MOVARO_PRO' | 'PRO_SUBSCRIPTION_DETAILS';

/** Where the entries of the account tab lead. */
export function useAccount(type?: 'hotel') {
  const go = useGo();
  const gate = useSignInGate();
  const navigation = useNavigation();
  const {openContactSheet} = useCustomModal();
  const splashData = useAppSelector(state => state.splash.splashData);
  const userData = useAppSelector(state => state.auth.userData);

  const handleProfilePress = () => {
    haptic('impactLight');
    if (gate()) {
      go('Private', 'ProfileDetails');
      AnalyticService.recordEvent("'Settings' view");
    }
  };

  const inviteFriend = () => {
    AnalyticService.recordEvent('Clicked Invite Friend', null, {Screen: 'Account'});
    if (userData.id && splashData.is_referral_enabled) {
      go('Common', 'Invite');
    } else {
      void share(splashData.share_the_app_message ?? '');
    }
  };

  const navigationHandler = (screen: ProScreen, track: boolean) => () => {
    go('MOVARO_PRO', screen);
    haptic('impactLight');
    if (track) {
      const event =
        screen === 'PRO_SUBSCRIPTION_DETAILS' ? 'subscribtion details click' : 'pro banner click';
      AnalyticService.recordEvent(event, null, {'Screen Name': 'account', 'Route Name': screen});
    }
  };

  return {
    handleProfilePress,
    inviteFriend,
    navigationHandler,
    openWallet: () => navigation.navigate('Wallet', {source: 'account'}),
    contact: () =>
      void customerContactPress({
        splashData,
        userData,
        openContactModal: () => openContactSheet(type),
      }),
  };
}
