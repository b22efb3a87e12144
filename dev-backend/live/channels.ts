import {assistantSocket} from '@dev-backend/assistant/socket';
import {ongoingOrders, orderPositions} from '@dev-backend/orders/orderChannels';
import {chatDocument, chatMessages, supportSocket} from '@dev-backend/supportChat/chatChannels';
import {tripLocations, tripProgress, tripRoutes} from '@dev-backend/trips/tripChannels';

import {documentSocket} from './documentSocket';
import {graphQlSocket} from './graphQl';
import type {Peer} from './peer';

const FEEDS = [orderPositions, tripLocations, tripProgress, tripRoutes];
const DOCUMENTS = [chatDocument, chatMessages, ongoingOrders];

/** By their path below a world. */
export const SOCKETS: Record<string, (peer: Peer) => void> = {
  'live/realtime': peer => graphQlSocket(peer, FEEDS),
  'support/socket': supportSocket,
  'assistant/socket': assistantSocket,
  documents: peer => documentSocket(peer, DOCUMENTS),
};
