// What the map of an order costs while its driver stands, and while he drives.
import {measureMap} from '../map.mjs';

const ORDER = 151_003;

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
