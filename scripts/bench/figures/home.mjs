// A returning customer's start on a slow phone, until home's first rows are drawn.
import {medians, secondsOf, slowDown} from '../timing.mjs';
import {measureFirstRun} from './start.mjs';

const LIMITS = {timesFirstRun: 1.5, bytes: 3_000_000};

const scriptBytes = () =>
  performance
    .getEntriesByType('resource')
    .filter(({name}) => new URL(name).pathname.endsWith('.js'))
    .reduce((sum, {decodedBodySize}) => sum + decodedBodySize, 0);

const over = isOver => (isOver ? '  (over the limit)' : '');

export default async function home({newPage, openApp}) {
  const firstRun = await measureFirstRun(newPage);
  const page = await openApp({customer: 102});
  await slowDown(page);
  const {seconds, bytes} = await medians(async () => {
    const address = new URL('/', page.url()).href;
    await page.goto('about:blank');
    const taken = await secondsOf(async () => {
      await page.goto(address);
      // Asked at every frame: a locator would add its own pauses.
      await page.waitForFunction(() => document.querySelector('[data-testid=home_row] img'));
    });
    return {seconds: taken, bytes: await page.evaluate(scriptBytes)};
  });
  const times = seconds / firstRun.seconds;
  return {
    'First rows of home': `${seconds.toFixed(2)} s, ${times.toFixed(2)} times the first run${over(times > LIMITS.timesFirstRun)}`,
    'Code until then': `${(bytes / 1e6).toFixed(2)} MB${over(bytes > LIMITS.bytes)}`,
  };
}
