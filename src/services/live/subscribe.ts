import axios from 'axios';

import {LIVE_TOKEN} from '@/constants/buildSettings';
import {connect} from '@/device/webSocket';
import type {LiveOperation} from '@/records/live';
import {type AnyShape, needed, number, opaque, type Read, record} from '@/records/shape';
import {readAnswer} from '@/services/api/ask';
import {errorHandler} from '@/services/api/errors';

import {awsmobile} from './initAmplify';
import {type Attempt, joinChannel, type Stop} from './reconnect';

/** So long the service may take to accept a connection and its subscription. */
const HANDSHAKE_MS = 15_000;
/** The longest silence between two keep-alive frames, unless the service names its own. */
const SILENCE_MS = 300_000;
/** Each connection carries one subscription. */
const ID = '1';

const payloadOfFrame = record({connectionTimeoutMs: number, data: opaque});

/** The service's own domains have a second host for sockets; an operator's domain has a path. */
export function realtimeAddress(endpoint: string, authorization: object): string {
  const base = endpoint.includes('.appsync-api.')
    ? endpoint.replace('.appsync-api.', '.appsync-realtime-api.')
    : `${endpoint}/realtime`;
  const encode = (value: object) => encodeURIComponent(btoa(JSON.stringify(value)));
  return `${base}?header=${encode(authorization)}&payload=${encode({})}`;
}

/** Speaks the service's WebSocket protocol for one subscription, and tells the `data` of its events. */
function start(request: object, attempt: Attempt, onData: (data: Record<string, unknown>) => void) {
  const {endpoint} = awsmobile.API.GraphQL;
  const authorization = {Authorization: LIVE_TOKEN, host: endpoint.split('/')[2]};
  let silenceMs = SILENCE_MS;
  let isStarted = false;
  let limit = setTimeout(attempt.dropped, HANDSHAKE_MS);

  const connection = connect(realtimeAddress(endpoint, authorization), {
    protocol: 'graphql-ws',
    onOpen: () => connection.send({type: 'connection_init'}),
    onClose: attempt.dropped,
    onFrame: frame => {
      const payload = payloadOfFrame.read(frame.payload) ?? {};
      if (frame.type === 'start_ack') {
        isStarted = true;
        attempt.opened();
      }
      // A phone that changes networks gets no close event: only the silence tells.
      if (isStarted) {
        clearTimeout(limit);
        limit = setTimeout(attempt.dropped, silenceMs);
      }
      switch (frame.type) {
        case 'connection_ack': {
          silenceMs = payload.connectionTimeoutMs ?? SILENCE_MS;
          const data = JSON.stringify(request);
          connection.send({id: ID, type: 'start', payload: {data, extensions: {authorization}}});
          break;
        }
        case 'data':
          onData(payload.data ?? {});
          break;
        case 'connection_error':
        case 'error':
        case 'complete':
          attempt.dropped();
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
 * dropped one opens again by itself; `onDrop` is for callers that poll in the meantime.
 */
export function subscribe<Variables, Result extends AnyShape>(
  {query, root, result}: LiveOperation<Variables, Result>,
  variables: NoInfer<Variables>,
  onEvent: (event: Read<Result>) => void,
  onDrop?: () => void,
): Stop {
  return joinChannel<Read<Result>>(
    `${root} ${JSON.stringify(variables)}`,
    (attempt, tell) =>
      start({query, variables}, attempt, data => {
        const event = result.read(data[root]);
        if (event !== undefined) {
          tell(event as Read<Result>);
        }
      }),
    {onEvent, onDrop},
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
