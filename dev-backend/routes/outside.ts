import {Hono} from 'hono';
import {streamSSE} from 'hono/streaming';

import {readLanguage, type TownEnv} from '@dev-backend/asked';
import {launchIn, logReport, takeGreeting} from '@dev-backend/town/outside';
import {stories} from '@dev-backend/town/stories';

import type {AnalyticsReport, OutsideEvent} from '@/records/outside';

/** Services outside the operator's back end: notices, links, analytics, stories. */
export const outsideRoutes = new Hono<TownEnv>({strict: false});

outsideRoutes.get('/events', context =>
  streamSSE(context, async stream => {
    const {signals} = context.get('world');
    const send = (event: OutsideEvent) => void stream.writeSSE({data: JSON.stringify(event)});
    signals.on('outside', send);
    await stream.write(': connected\n\n');
    await new Promise<void>(resolve => stream.onAbort(resolve));
    signals.off('outside', send);
  }),
);

outsideRoutes.get('/launch', context => {
  const launch = launchIn(context.get('world'));
  const {event} = launch;
  launch.event = null;
  return context.json(event);
});

outsideRoutes.post('/analytics/:service', context => {
  const {reports} = context.get('fields') as {reports: AnalyticsReport[]};
  reports.forEach(report => logReport(context.get('world'), context.req.param('service'), report));
  return context.body(null, 204);
});

outsideRoutes.get('/stories/:id?', context => {
  const fields = context.get('fields');
  const language = readLanguage(fields, context.req.header('Accept-Language'));
  const all = stories({origin: new URL(context.req.url).origin, language});
  const id = context.req.param('id');
  if (!id) {
    const isGreeted = takeGreeting(context.get('world'), Number(fields.user_id));
    return context.json(isGreeted ? all.filter(story => story.id.startsWith('welcome')) : []);
  }
  const story = all.find(one => one.id === id);
  return story ? context.json(story) : context.json({message: `No story ${id}`}, 404);
});
