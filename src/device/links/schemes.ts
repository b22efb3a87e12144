/** Addresses come from the back end and from web pages too: only these may leave the app. */
const SCHEMES = [
  'https:',
  'http:',
  'tel:',
  'mailto:',
  'sms:',
  'whatsapp:',
  'comgooglemaps:',
  'google.navigation:',
  'maps:',
  'waze:',
  'app-settings:',
  'market:',
  'itms-apps:',
];

export const isKnownAddress = (address: string) =>
  SCHEMES.some(scheme => address.toLowerCase().startsWith(scheme));
