/** The icon of each row. */
export const Settings = {
  Address: 'map-pin-line',
  Favourites: 'heart-line',
  Language: 'earth-line',
  Notification: 'notification-line',
  Wallet: 'wallet-line',
  Orders: 'shopping-bag-line',
  ProSvg: 'vip-crown-line',
  About: 'information-line',
  Terms: 'file-text-line',
  Vouchers: 'coupon-line',
  Friend: 'user-add-line',
  Contact: 'customer-service-line',
  Country: 'flag-line',
  PartnerWithUs: 'store-line',
};
