import {useNavigation} from '@react-navigation/native';

import {useCustomModal} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {share} from '@/device/links';
import {customerContactPress} from '@/hooks/useContact';
import {useGo} from '@/hooks/useGo';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';

import type {AccountEntry} from './AccountTile';
import {Settings} from './settingsIcons';

type ProScreen = 'MOVARO_PRO' | 'PRO_SUBSCRIPTION_DETAILS';

/** The entries of the account tab, and where they lead. */
export function useAccount(type?: 'hotel') {
  const text = useText();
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

  const contact = () =>
    void customerContactPress({
      splashData,
      userData,
      openContactModal: () => openContactSheet(type),
    });

  /** The large buttons below the profile card. */
  const tiles: AccountEntry[] = [
    {
      icon: Settings.Orders,
      label: text('my_orders_for_menu', 'Orders'),
      onPress: () => go('Private', 'Orders'),
    },
    {
      icon: Settings.Wallet,
      label: text('wallet', 'Wallet'),
      onPress: () => navigation.navigate('Wallet', {source: 'account'}),
    },
    {
      icon: Settings.Favourites,
      label: text('favourites', 'Favourites'),
      onPress: () => go('Private', 'Favourites'),
    },
    {
      icon: Settings.Vouchers,
      label: text('vouchers', 'Vouchers'),
      onPress: () => go('Common', 'Vouchers'),
    },
  ];
  /** Rows that a guest does not see. */
  const own: AccountEntry[] = [
    {
      icon: Settings.Address,
      label: text('addresses', 'Addresses'),
      onPress: () => go('AddressModals', 'AddressesList'),
    },
    {
      icon: Settings.Notification,
      label: text('Notifications_for_menu', 'Notifications'),
      onPress: () => go('Common', 'Notifications', {source: 'account_menu'}),
    },
  ];
  const more: AccountEntry[] = [
    {
      icon: Settings.Friend,
      label: text('invite_friend', 'Invite a friend'),
      onPress: inviteFriend,
    },
    {
      icon: Settings.Contact,
      label: text('Contact_Us_for_menu', 'Contact us'),
      onPress: contact,
    },
    {
      icon: Settings.PartnerWithUs,
      label: text('partner_with_us_H', 'Become a Partner'),
      onPress: () => go('Settings', 'PartnerWithUs'),
    },
    {
      icon: Settings.About,
      label: text('About_Us_for_navigation_header', 'About us'),
      onPress: () => go('Settings', 'AboutUs'),
    },
    {
      icon: Settings.Terms,
      label: text('terms_and_conditions_in_settings', 'Terms and conditions'),
      onPress: () => go('Settings', 'TermsAndConditions'),
    },
  ];
  return {tiles, own, more, handleProfilePress, navigationHandler};
}
