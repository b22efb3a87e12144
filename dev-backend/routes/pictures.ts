import {type Context, Hono} from 'hono';

import {readSubject} from '@dev-backend/pictures/address';
import {drawLogo, DRAWINGS} from '@dev-backend/pictures/draw';
import {drawFlag} from '@dev-backend/pictures/flags';

/** Pictures belong to no world: their address says all about them, so they are kept for long. */
export const pictureRoutes = new Hono();

pictureRoutes.get('/logo/:name{.+\\.svg}', context =>
  send(context, drawLogo(withoutEnding(context.req.param('name')))),
);

pictureRoutes.get('/flag/:name{.+\\.svg}', context =>
  send(context, drawFlag(withoutEnding(context.req.param('name')))),
);

pictureRoutes.get('/:shape/:name{.+\\.webp}', context => {
  const shape = context.req.param('shape');
  const {motif, title} = readSubject(context.req.param('name').slice(0, -5), context.req.query());
  const draw = DRAWINGS[shape === 'tile' ? 'icon' : shape] ?? DRAWINGS.cover;
  return send(context, shape === 'logo' ? drawLogo(title) : draw?.(motif, title));
});

const withoutEnding = (name: string) => name.replace(/\.svg$/, '');

function send(context: Context, drawing: string | undefined) {
  if (!drawing) {
    return context.notFound();
  }
  context.header('Content-Type', 'image/svg+xml');
  context.header('Cache-Control', 'public, max-age=604800');
  return context.body(drawing);
}
