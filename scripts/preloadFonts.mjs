// Lets the built page ask for its fonts at once: no text is drawn before they are there, and the
// scripts would ask only after they have started.
import {readdirSync, readFileSync, writeFileSync} from 'node:fs';

const PAGE = 'dist/index.html';

const links = readdirSync('dist/assets', {recursive: true})
  .filter(file => file.endsWith('.woff2'))
  .map(file => `<link rel="preload" as="font" crossorigin href="/assets/${file}" />`);
writeFileSync(PAGE, readFileSync(PAGE, 'utf8').replace('</head>', `${links.join('')}</head>`));
