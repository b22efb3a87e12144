import {readFileSync} from 'node:fs';
import path from 'node:path';

import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {type Fault, faultsIn} from '@dev-backend/faults';
import {cutSockets, silenceSockets} from '@dev-backend/live/sockets';
import {requestsIn} from '@dev-backend/requestLog';
import {flagsIn} from '@dev-backend/town/flags';
import {messagesIn} from '@dev-backend/town/messages';
import {launchIn, reportsIn} from '@dev-backend/town/outside';
import {advanceClock, changeWorld, runClock} from '@dev-backend/world';

import type {OutsideEvent} from '@/records/outside';

/** Controls of a world, for developers, tests and journeys. */
export const worldRoutes = new Hono<TownEnv>();

const DEVELOPERS = path.join(__dirname, '..', 'developers');
const TYPES: Record<string, string> = {'.css': 'text/css', '.js': 'text/javascript'};

worldRoutes.get('/', context => {
  // The page's own files stand beside it only below an address that ends in a slash.
  const {pathname} = new URL(context.req.url);
  return pathname.endsWith('/')
    ? context.html(readFileSync(path.join(DEVELOPERS, 'index.html'), 'utf8'))
    : context.redirect(`${pathname}/`);
});

worldRoutes.get('/:file{developers\\.(css|js)}', context => {
  const file = context.req.param('file');
  context.header('Content-Type', `${TYPES[path.extname(file)]}; charset=utf-8`);
  return context.body(readFileSync(path.join(DEVELOPERS, file)));
});

worldRoutes.get('/log', context => {
  const world = context.get('world');
  return context.json({
    requests: requestsIn(world),
    events: reportsIn(world),
    messages: messagesIn(world),
    faults: faultsIn(world),
    flags: flagsIn(world),
  });
});

worldRoutes.put('/state', context => {
  changeWorld(context.get('world'), context.get('fields'));
  return context.body(null, 204);
});

worldRoutes.post('/faults', context => {
  const world = context.get('world');
  const fault = context.get('fields') as Fault;
  if (fault.times !== 0) {
    faultsIn(world).push(fault);
  }
  if (fault.answer === 'none') {
    cutSockets(world, fault.path);
  } else if (fault.answer === 'silence') {
    silenceSockets(world, fault.path);
  }
  return context.body(null, 204);
});

worldRoutes.post('/clock', context => {
  const world = context.get('world');
  const {advance_s, running} = context.get('fields');
  advanceClock(world, readNumber(advance_s) ?? 0);
  if (running !== undefined) {
    runClock(world, Boolean(running));
  }
  return context.body(null, 204);
});

worldRoutes.get('/flags', context => context.json(flagsIn(context.get('world'))));

worldRoutes.put('/flags', context => {
  changeWorld(context.get('world'), {flags: context.get('fields')});
  context.get('world').signals.emit('outside', {kind: 'flags'});
  return context.body(null, 204);
});

/** Sends a notice, a link or an in-app message to the running app, or keeps it for its start. */
worldRoutes.post('/push', context => {
  const world = context.get('world');
  const {at_start, ...fields} = context.get('fields');
  const event = {kind: 'notice', ...fields} as OutsideEvent;
  if (at_start) {
    launchIn(world).event = event;
  } else {
    world.signals.emit('outside', event);
  }
  return context.body(null, 204);
});
