import {existsSync} from 'node:fs';

import {type HttpBindings, serve} from '@hono/node-server';
import {serveStatic} from '@hono/node-server/serve-static';

import {devBackend} from './app';
import {NoAnswer} from './faults';

const BUILT_APP = 'dist';

if (existsSync(BUILT_APP)) {
  devBackend.use(serveStatic({root: BUILT_APP}));
  // Screens have addresses without a file. A missing file must stay missing: a page instead of a
  // script would fail with a confusing syntax error.
  devBackend.get('/:path{[^.]*}', serveStatic({path: `${BUILT_APP}/index.html`}));
}

serve({
  port: Number(process.env.PORT ?? 4010),
  fetch: async (request, bindings) => {
    try {
      return await devBackend.fetch(request, bindings);
    } catch (error) {
      if (error instanceof NoAnswer) {
        (bindings as HttpBindings).incoming.destroy();
      }
      throw error;
    }
  },
});
