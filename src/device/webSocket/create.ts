import type {CreateWebSocket} from './types';

/** On phones the constructor has a third argument, which the standard's types do not know. */
type PhoneWebSocket = new (
  url: string,
  protocols: string[] | undefined,
  options: {headers?: Record<string, string>},
) => WebSocket;

export const createWebSocket: CreateWebSocket = (url, {protocols, headers}) =>
  new (WebSocket as PhoneWebSocket)(url, protocols, {headers});
