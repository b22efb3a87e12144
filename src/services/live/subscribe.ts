import axios from 'axios';

import {LIVE_TOKEN} from '@/constants/buildSettings';
import {connect} from '@/device/webSocket';
import type {LiveOperation} from '@/records/live';
import {type AnyShape, needed, number, opaque, type Read, record} from '@/records/shape';
import {readAnswer} from '@/services/api/ask';
import {errorHandler} from '@/services/api/errors';
import {base64OfBytes, bytesOfText} from '@/utils/bytes';

import {awsmobile} from './initAmplify';
import {type Attempt, type ChannelWatch, joinChannel, type Stop} from './reconnect';

/** So long the service may take to accept a connection and its subscription. */
const HANDSHAKE_MS = 15_000;
/** The longest silence between two keep-alive frames, unless the service names its own. */
const SILENCE_MS = 300_000;
/** On a bad line one beat may get lost, and the next come late. */
const PATIENCE_BEATS = 2.5;
/** For a feed that turns out to speak more rarely than its usual beat. */
const LONGEST_PATIENCE_MS = 30_000;
/** So many pauses tell the pace of a feed: drivers report irregularly. */
const REMEMBERED_PAUSES = 12;
/** Each connection carries one subscription. */
const ID = '1';

const payloadOfFrame = record({connectionTimeoutMs: number, data: opaque});

/** The service's own domains have a second host for sockets; an operator's domain has a path. */
export const realtimeAddress = (endpoint: string): string =>
  endpoint.includes('.appsync-api.')
    ? endpoint.replace('.appsync-api.', '.appsync-realtime-api.')
    : `${endpoint}/realtime`;

/** A browser cannot set headers, and addresses end up in logs: the service also reads the names of protocols. */
function protocolsFor(authorization: object): string[] {
  const header = base64OfBytes(bytesOfText(JSON.stringify(authorization)));
  const name = header.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
  return ['graphql-ws', `header-${name}`];
}

type Subscription = {
  request: object;
  /** How long the feed may be silent at first, and after an event. Without it the connection's own signs count. */
  patience?: {firstMs: number; afterEvent: () => number};
  onData: (data: Record<string, unknown>) => void;
};

/** Speaks the service's WebSocket protocol for one subscription. */
function start({request, patience, onData}: Subscription, {opened, dropped}: Attempt): Stop {
  const {endpoint} = awsmobile.API.GraphQL;
  const authorization = {Authorization: LIVE_TOKEN, host: endpoint.split('/')[2]};
  let silenceMs = SILENCE_MS;
  let isStarted = false;
  let limit = setTimeout(dropped, HANDSHAKE_MS);
  const wait = (milliseconds: number) => {
    clearTimeout(limit);
    limit = setTimeout(dropped, milliseconds);
  };

  const connection = connect(realtimeAddress(endpoint), {
    protocols: protocolsFor(authorization),
    onOpen: () => connection.send({type: 'connection_init'}),
    onClose: dropped,
    onFrame: frame => {
      const payload = payloadOfFrame.read(frame.payload) ?? {};
      // A device that changes its network gets no close event: only the silence tells.
      if (isStarted && !patience) {
        wait(silenceMs);
      }
      switch (frame.type) {
        case 'connection_ack': {
          silenceMs = payload.connectionTimeoutMs ?? SILENCE_MS;
          const data = JSON.stringify(request);
          connection.send({id: ID, type: 'start', payload: {data, extensions: {authorization}}});
          break;
        }
        case 'start_ack':
          isStarted = true;
          wait(patience?.firstMs ?? silenceMs);
          opened();
          break;
        case 'data':
          if (patience) {
            wait(patience.afterEvent());
          }
          onData(payload.data ?? {});
          break;
        case 'connection_error':
        case 'error':
        case 'complete':
          dropped();
          break;
        default:
      }
    },
  });
  return () => {
    clearTimeout(limit);
    if (isStarted) {
      connection.send({id: ID, type: 'stop'});
    }
    connection.close();
  };
}

/**
 * Follows a subscription of the GraphQL service until it is stopped or the customer signs out. A
 * dropped one opens again by itself, and so does a feed that has missed two of its beats. The service
 * tells only what happens from then on: `onReconnect` is the moment to ask for what was missed.
 */
export function subscribe<Variables, Result extends AnyShape>(
  {query, root, result, beatMs = 0}: LiveOperation<Variables, Result>,
  variables: NoInfer<Variables>,
  onEvent: (event: Read<Result>) => void,
  watch: ChannelWatch = {},
): Stop {
  const usual = PATIENCE_BEATS * beatMs;
  let patienceMs = usual;
  let heardAt = Infinity;
  let pauses: number[] = [];
  /** Connections in a row that brought nothing. It may be the other side that rests: each waits longer. */
  let idle = 0;
  return joinChannel<Read<Result>>(
    `${root} ${JSON.stringify(variables)}`,
    (attempt, tell) => {
      const firstMs = Math.min(patienceMs * 2 ** idle, SILENCE_MS);
      idle += 1;
      const afterEvent = () => {
        pauses = [Date.now() - heardAt, ...pauses].slice(0, REMEMBERED_PAUSES);
        heardAt = Date.now();
        // The longest may have been a dead connection, and the next one must be noticed as soon.
        const [, paceMs = 0] = [...pauses].sort((one, other) => other - one);
        patienceMs = Math.min(Math.max(usual, PATIENCE_BEATS * paceMs), LONGEST_PATIENCE_MS);
        return patienceMs;
      };
      const patience = beatMs ? {firstMs, afterEvent} : undefined;
      const onData = (data: Record<string, unknown>) => {
        idle = 0;
        const event = result.read(data[root]);
        if (event !== undefined) {
          tell(event as Read<Result>);
        }
      };
      return start({request: {query, variables}, patience, onData}, attempt);
    },
    {onEvent, ...watch},
  );
}

/** Sends a mutation. Rejects with the usual failure when the answer holds no result. */
export async function mutate<Variables, Result extends AnyShape>(
  {query, root, result}: LiveOperation<Variables, Result>,
  variables: NoInfer<Variables>,
): Promise<Read<Result>> {
  const options = {headers: {Authorization: LIVE_TOKEN}, timeout: HANDSHAKE_MS};
  const response = await axios
    .post<unknown>(awsmobile.API.GraphQL.endpoint, {query, variables}, options)
    .catch(errorHandler);
  const reply = record({data: needed(record({[root]: needed<AnyShape>(result)}))});
  return readAnswer({reply}, response).data[root] as Read<Result>;
}
