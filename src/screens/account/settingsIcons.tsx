import {Movaro} from '@brevant/design-system';

import type {Drawing} from '@/components/Icon';
import {SECONDARY} from '@/constants/palette';
import {wp} from '@/utils/sizing';

const Logo: Drawing = () => <Movaro logoOnly size={wp(24)} color={SECONDARY} />;

/** The icon of each row. */
export const Settings = {
  Address: 'map-pin-line',
  Favourites: 'heart-line',
  Language: 'earth-line',
  Notification: 'notification-line',
  Wallet: 'wallet-line',
  Orders: 'shopping-bag-line',
  ProSvg: 'vip-crown-line',
  About: Logo,
  Terms: 'file-text-line',
  Vouchers: 'coupon-line',
  Friend: 'user-add-line',
  Contact: 'customer-service-line',
  Country: 'flag-line',
  PartnerWithUs: 'store-line',
};
