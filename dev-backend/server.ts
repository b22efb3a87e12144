import {existsSync} from 'node:fs';

import {type HttpBindings, serve} from '@hono/node-server';
import {serveStatic} from '@hono/node-server/serve-static';
import type {MiddlewareHandler} from 'hono';

import {devBackend} from './app';
import {NoAnswer} from './faults';
import {upgradeToSocket} from './live/upgrade';

const BUILT_APP = 'dist';
/** A name with a hash changes with its content. */
const HASHED = /[.-][\da-f]{16,}(@\dx)?\.\w+$/;

function serveBuilt(where: {root: string} | {path: string}): MiddlewareHandler {
  const serveFile = serveStatic({...where, precompressed: true});
  return async (context, next) => {
    const file = await serveFile(context, async () => {});
    if (!file) {
      return next();
    }
    const isHashed = HASHED.test(context.req.path);
    file.headers.set(
      'Cache-Control',
      isHashed ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    // Another site could lay its own page over "Pay".
    file.headers.set('Content-Security-Policy', "frame-ancestors 'self'");
    return file;
  };
}

if (existsSync(BUILT_APP)) {
  devBackend.use(serveBuilt({root: BUILT_APP}));
  // Screens have addresses without a file. A missing file must stay missing: a page instead of a
  // script would fail with a confusing syntax error.
  devBackend.get('/:path{[^.]*}', serveBuilt({path: `${BUILT_APP}/index.html`}));
}

const server = serve({
  port: Number(process.env.PORT ?? 4010),
  fetch: async (request, bindings) => {
    try {
      return await devBackend.fetch(request, bindings);
    } catch (error) {
      if (error instanceof NoAnswer) {
        // A browser asks by itself again after a connection that ends without a word.
        const {socket} = (bindings as HttpBindings).incoming;
        socket.end('HTTP/1.1 200 OK\r\nContent-Length: 1\r\n\r\n');
      }
      throw error;
    }
  },
});
server.on(
  'upgrade',
  (...request: Parameters<typeof upgradeToSocket>) => void upgradeToSocket(...request),
);
