// Measures the release build as a slow phone would feel it: a browser slowed down four times.
import {spawn} from 'node:child_process';
import {once} from 'node:events';

import {chromium} from '@playwright/test';

import {findChromium} from './findChromium.mjs';
import {startScripts} from './startScripts.mjs';

const SLOWER = 4;
const RUNS = 5;
const port = 20_000 + (process.pid % 10_000);
const address = `http://localhost:${port}`;

const backEnd = spawn('tsx', ['dev-backend/server.ts'], {
  env: {...process.env, PORT: port},
  stdio: 'ignore',
});
while (!(await fetch(address).catch(() => null))) {
  await new Promise(resolve => setTimeout(resolve, 100));
}

const browser = await chromium.launch({executablePath: findChromium()});

/** One start with an empty browser: until the first question can be answered, and what it holds then. */
async function measureStart() {
  const context = await browser.newContext({viewport: {width: 390, height: 844}});
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});

  const start = Date.now();
  await page.goto(address);
  await page.getByRole('button', {name: 'English'}).click({trial: true});
  const usableMs = Date.now() - start;

  await devTools.send('HeapProfiler.collectGarbage');
  const {usedSize} = await devTools.send('Runtime.getHeapUsage');
  await context.close();
  return {usableMs, heapMB: usedSize / 1e6};
}

const runs = [];
for (let run = 0; run < RUNS; run++) {
  runs.push(await measureStart());
}
await browser.close();
backEnd.kill();
await once(backEnd, 'exit');

const median = name => runs.map(run => run[name]).sort((a, b) => a - b)[Math.floor(RUNS / 2)];
console.log(`First screen usable   ${(median('usableMs') / 1000).toFixed(2)} s`);
console.log(`Code of every start   ${(startScripts().bytes / 1e6).toFixed(2)} MB`);
console.log(`Heap after the start  ${median('heapMB').toFixed(1)} MB`);
