import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {type Fault, faultsIn} from '@dev-backend/faults';
import {flagsIn} from '@dev-backend/town/flags';
import {changeWorld} from '@dev-backend/world';

/** Controls of a world, for developers, tests and journeys. */
export const worldRoutes = new Hono<TownEnv>({strict: false});

worldRoutes.put('/state', context => {
  changeWorld(context.get('world'), context.get('fields'));
  return context.body(null, 204);
});

worldRoutes.post('/faults', context => {
  faultsIn(context.get('world')).push(context.get('fields') as Fault);
  return context.body(null, 204);
});

worldRoutes.get('/flags', context => context.json(flagsIn(context.get('world'))));

worldRoutes.put('/flags', context => {
  changeWorld(context.get('world'), {flags: context.get('fields')});
  context.get('world').signals.emit('outside', {kind: 'flags'});
  return context.body(null, 204);
});
