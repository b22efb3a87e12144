import type {WebPageProps} from './types';

/** Scheme and host, as a page itself knows them. A page without an address has "null". */
export const originOf = (address = '') =>
  /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase() ?? 'null';

/** Whom the app trusts with scripts and listens to: the page that it opened itself, unless it names another. */
export const trustedOrigin = ({source, listensTo}: Pick<WebPageProps, 'source' | 'listensTo'>) =>
  originOf(listensTo ?? ('uri' in source ? source.uri : source.baseUrl));

/** Android names only the origin that a message comes from; the page on show is its sender then. */
export const senderOf = (named: string, shown: string) =>
  named.toLowerCase() === originOf(shown) ? shown : named;

/**
 * Hands the page a record as data: nothing in it can become code of the script. To a phone a step within a page
 * is a load too, and another greeting would lead the customer back. Only a page that may not listen yet, because
 * it is still loading, gets a second one.
 */
export function greetingScript(origin: string, greeting: object): string {
  const json = JSON.stringify(JSON.stringify(greeting));
  return `if (location.origin === ${JSON.stringify(origin)} && !window.isGreeted) {
    window.isGreeted = document.readyState === 'complete';
    window.postMessage(JSON.parse(${json}), location.origin);
  }
  true;`;
}
