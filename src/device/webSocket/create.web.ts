import {BACK_END_PAGE} from '@/constants/buildSettings';

import type {CreateWebSocket} from './types';

/**
 * A browser cannot set the headers of a handshake. The local back end takes them from the query; an
 * operator's host gets none, because addresses end up in logs.
 */
export const createWebSocket: CreateWebSocket = (url, {protocols, headers = {}}) => {
  const address = new URL(url);
  if (BACK_END_PAGE) {
    Object.entries(headers).forEach(([name, value]) => address.searchParams.set(name, value));
  }
  return new WebSocket(address, protocols);
};
