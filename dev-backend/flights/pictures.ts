import {Hono} from 'hono';

import {AIRLINES, drawLogo} from './airlines';

export const flightPictureRoutes = new Hono().get('/:file{[A-Z]{2}\\.svg}', context => {
  const code = context.req.param('file').slice(0, 2);
  const airline = AIRLINES.find(one => one.code === code);
  return airline
    ? context.body(drawLogo(airline), 200, {'Content-Type': 'image/svg+xml'})
    : context.notFound();
});
