import {APP_LINK_HOSTS} from '@/constants/buildSettings';

const OWN_SCHEME = 'kelvadi';
/** How a payment page reports its end; only that page listens. */
const PAYMENT_RESULTS = ['', 'cancelled', 'failed'];

/** Scheme and host in lower case; none for a text that is no link. */
function readLink(url: string): {scheme: string; host: string} | undefined {
  const [, scheme, host = ''] = /^([a-z][a-z\d+.-]*):(?:\/\/([^/?#]*))?/i.exec(url) ?? [];
  return scheme ? {scheme: scheme.toLowerCase(), host: host.toLowerCase()} : undefined;
}

const isWeb = (scheme: string) => scheme === 'http' || scheme === 'https';

/** Whether the phone would leave the page under this link: for this app, or for another one. */
export function isInAppDeeplink(url: string): boolean {
  const link = readLink(url);
  return Boolean(link && (!isWeb(link.scheme) || APP_LINK_HOSTS.includes(link.host)));
}

/** Whether this app may be asked to open the link. */
export function isAppLink(url: string): boolean {
  const link = readLink(url);
  return Boolean(
    link &&
    (isWeb(link.scheme)
      ? APP_LINK_HOSTS.includes(link.host)
      : link.scheme === OWN_SCHEME && !PAYMENT_RESULTS.includes(link.host)),
  );
}
