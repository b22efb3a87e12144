import type {CreateWebSocket} from './types';

/** On phones the constructor has a third argument, which the standard's types do not know. */
type PhoneWebSocket = new (
  url: string,
  protocols: string[] | undefined,
  options: {headers?: Record<string, string>},
) => WebSocket;

/** An address without such a host would end the app on Android. */
const HOST = /^wss?:\/\/[^\s"<>\\^`{|}/?#]+(?:[/?#]|$)/i;
/** So would one of these behind it. An iPhone writes them as codes by itself. */
const UNSAFE = /[\s"<>\\^`{|}]|%(?![\da-f]{2})/gi;

export const createWebSocket: CreateWebSocket = (url, {protocols, headers}) => {
  if (!HOST.test(url)) {
    throw new SyntaxError('No address of a socket');
  }
  const address = url.replace(UNSAFE, encodeURIComponent);
  return new (WebSocket as PhoneWebSocket)(address, protocols, {headers});
};
