// Measures the release build. `npm run bench -- favourites` takes only the figures that are named.
// A figure is a file in bench/figures: its default export gets `openApp` and gives its values by label.
import {readdirSync} from 'node:fs';

import {startBench} from './bench/app.mjs';

const FIGURES = new URL('bench/figures/', import.meta.url);
const all = readdirSync(FIGURES).map(file => file.replace('.mjs', ''));
const names = process.argv.length > 2 ? process.argv.slice(2) : all;

const bench = await startBench();
try {
  for (const name of names) {
    const {default: measure} = await import(new URL(`${name}.mjs`, FIGURES));
    for (const [label, value] of Object.entries(await measure(bench))) {
      console.log(`${label.padEnd(24)}${value}`);
    }
    await bench.closePages();
  }
} finally {
  await bench.stop();
}
