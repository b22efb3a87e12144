import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {applyFaults} from '@dev-backend/faults';
import {writePdf} from '@dev-backend/site/pdf';

import {flightTicketsIn} from './booking';
import {waysOf} from './offers';
import {searchOf} from './search';

/** E-tickets. Whoever holds the address may open it, as with any airline's. */
export const flightTicketRoutes = new Hono<TownEnv>();

flightTicketRoutes.get('/:file{flight-[A-Z]+\\.pdf}', applyFaults, context => {
  const {file = ''} = context.req.param();
  const reference = file.slice('flight-'.length, -'.pdf'.length);
  const ticket = flightTicketsIn(context.get('world')).find(one => one.reference === reference);
  const search = ticket ? searchOf(ticket.search) : null;
  if (!ticket || !search) {
    return context.html('<h1>This ticket is not known</h1>', 403);
  }
  const flights = waysOf(search, ticket.index).flatMap(({airline, day, hops}) =>
    hops.map(
      ({from, to, number}) => `${day}   ${number}   ${from.code} - ${to.code}   ${airline.name[0]}`,
    ),
  );
  const pdf = writePdf(`E-ticket ${reference}`, [
    ...ticket.passengers,
    '',
    ...flights,
    '',
    'Please be at the airport two hours before departure.',
  ]);
  return context.body(pdf, 200, {'Content-Type': 'application/pdf'});
});
