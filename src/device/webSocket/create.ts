import type {CreateWebSocket} from './types';

/** On phones the constructor has a third argument, which the standard's types do not know. */
type PhoneWebSocket = new (
  url: string,
  protocol: string | undefined,
  options: {headers?: Record<string, string>},
) => WebSocket;

export const createWebSocket: CreateWebSocket = (url, {protocol, headers}) =>
  new (WebSocket as PhoneWebSocket)(url, protocol, {headers});
