import {clearInterval, setInterval} from 'node:timers';

import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {applyFaults} from '@dev-backend/faults';
import {logRequest} from '@dev-backend/requestLog';
import {recordsOf} from '@dev-backend/world';

import {mutationSendCustomerLocation} from '@/records/live';
import {jsonText, needed, opaque, orElse, record, text} from '@/records/shape';

import type {Feed} from './channel';
import {type Peer, watchesOf} from './peer';
import {watch} from './watch';

const KEEP_ALIVE_MS = 60_000;
const CONNECTION_TIMEOUT_MS = 300_000;

/** Any token is admitted, but there has to be one. */
const authorization = record({Authorization: needed(text), host: needed(text)});
const request = record({query: needed(text), variables: orElse(opaque, {})});
const start = record({
  data: needed(jsonText(request)),
  extensions: needed(record({authorization: needed(authorization)})),
});

const errors = (errorType: string, message: string) => ({errors: [{errorType, message}]});
const UNAUTHORIZED = errors('UnauthorizedException', 'The authorization is missing.');
const UNKNOWN = errors('UnsupportedOperation', 'The local back end does not know this operation.');

/** The first field that an operation selects. */
const rootOf = (query = '') => /\{\s*(\w+)/.exec(query)?.[1];

/**
 * The subscriptions that have been started before. The service repeats nothing to a stream that comes
 * back, and tells it only what happens from then on.
 */
const startedIn = recordsOf('subscriptions', (): Record<string, boolean> => ({}));

/** The managed GraphQL service's WebSocket protocol, from the server's side. */
export function graphQlSocket(peer: Peer, feeds: Feed[]) {
  const {world} = peer;
  const watches = watchesOf(peer);
  const header = Buffer.from(peer.query.header ?? '', 'base64').toString();
  let isAccepted = false;

  const accept = () => {
    if (!jsonText(authorization).read(header)) {
      peer.send({type: 'connection_error', payload: UNAUTHORIZED});
      peer.close();
      return;
    }
    isAccepted = true;
    peer.send({type: 'connection_ack', payload: {connectionTimeoutMs: CONNECTION_TIMEOUT_MS}});
    peer.send({type: 'ka'});
    const keepAlive = setInterval(() => peer.send({type: 'ka'}), KEEP_ALIVE_MS).unref();
    peer.onClose(() => clearInterval(keepAlive));
  };

  const subscribe = (id: unknown, payload: unknown) => {
    const asked = isAccepted ? start.read(payload)?.data : undefined;
    const feed = feeds.find(({root}) => root === rootOf(asked?.query));
    if (!asked || !feed) {
      peer.send({id, type: 'error', payload: asked ? UNKNOWN : UNAUTHORIZED});
      return;
    }
    peer.send({id, type: 'start_ack'});
    const tell = (event: unknown) =>
      peer.send({id, type: 'data', payload: {data: {[feed.root]: event}}});
    const read = (time: number) => feed.read(world, time, asked.variables);
    const key = `${feed.root} ${JSON.stringify(asked.variables)}`;
    const changesOnly = startedIn(world)[key] ?? false;
    startedIn(world)[key] = true;
    watches.add(id, watch(world, read, tell, {changesOnly}));
  };

  peer.onFrame(({id, type, payload}) => {
    if (type === 'connection_init') {
      accept();
    } else if (type === 'start') {
      subscribe(id, payload);
    } else if (type === 'stop') {
      watches.end(id);
      peer.send({id, type: 'complete'});
    }
  });
}

/** Mutations come by POST. The customer's position is only logged. */
export const graphQlRoutes = new Hono<TownEnv>({strict: false});

graphQlRoutes.post('/', logRequest, applyFaults, context => {
  if (!context.req.header('Authorization')) {
    return context.json(UNAUTHORIZED, 401);
  }
  const asked = request.read(context.get('fields'));
  const {root} = mutationSendCustomerLocation;
  return rootOf(asked?.query) === root
    ? context.json({data: {[root]: asked?.variables}})
    : context.json(UNKNOWN, 400);
});
