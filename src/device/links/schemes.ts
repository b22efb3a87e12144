/**
 * Addresses come from the back end and from pages, so only these may leave the app. Those beyond the
 * web are declared in `app.config.js` too, or a phone says that nothing opens them.
 */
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
