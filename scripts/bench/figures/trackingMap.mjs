// What the map of an order costs while its driver stands, and while he drives.
import {smoothnessOf} from '../list.mjs';

const ORDER = 151_003;
const FOR_MS = 10_000;

/** In the page: notes the length of each frame. */
async function noteFrames(forMs) {
  const frames = [];
  const start = await new Promise(requestAnimationFrame);
  for (let last = start; last - start < forMs;) {
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - last);
    last = now;
  }
  return frames;
}

/** Also the page's own work, which a busy machine does not lengthen. */
async function measureMap(page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Performance.enable', {timeDomain: 'threadTicks'});
  const workSoFar = async () => {
    const {metrics} = await devTools.send('Performance.getMetrics');
    return metrics.find(({name}) => name === 'TaskDuration').value * 1000;
  };
  const before = await workSoFar();
  const {slow, longest} = smoothnessOf(await page.evaluate(noteFrames, FOR_MS));
  const work = ((await workSoFar()) - before) / (FOR_MS / 1000);
  return `${slow.toFixed(1)} % slow frames, longest ${Math.round(longest)} ms, ${Math.round(work)} ms of work a second`;
}

export default async function trackingMap({openApp}) {
  const page = await openApp({customer: 151, state: {adverts: []}});
  const world = await page.evaluate(() => localStorage.getItem('baseURL').replace(/api\/$/, ''));
  const clock = change => page.request.post(`${world}clock`, {data: change});
  await clock({running: false});
  await page.goto(`/?platform_id=1&order_id=${ORDER}`);
  await page.getByLabel('Your rider', {exact: true}).waitFor();
  // The streets come.
  await page.waitForTimeout(8000);
  const standing = await measureMap(page);
  await clock({running: true});
  await page.waitForTimeout(6000);
  return {'map, driver stands': standing, 'map, driver moves': await measureMap(page)};
}
