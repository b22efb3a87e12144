// What the live map of a trip costs while the car stands at the door, and while it drives down its line.
import {measureMap, watchChanges} from '../map.mjs';

const TRIP = {
  id: '7100',
  customer_id: 102,
  driver_id: 'd3',
  pickUp: {latitude: 25.2856, longitude: 51.531},
  dropOff: {latitude: 25.3877, longitude: 51.5215},
  fare: 32.5,
  payment_method: 'cash',
  cancelled: null,
};

export default async function tripMap({openApp}) {
  const page = await openApp({customer: 102, state: {adverts: [], greeted: [102]}});
  const world = await page.evaluate(() => localStorage.getItem('baseURL').replace(/api\/$/, ''));
  const clock = change => page.request.post(`${world}clock`, {data: change});
  await clock({running: false});
  const trips = {[TRIP.id]: {...TRIP, requested_at: Date.now()}};
  await page.request.put(`${world}state`, {data: {trips}});
  await clock({advance_s: 65});
  await page.goto(`/?trip_id=${TRIP.id}`);
  await page.getByLabel('Your car', {exact: true}).waitFor();
  // The streets come.
  await page.waitForTimeout(8000);
  const standing = await measureMap(page);
  await clock({advance_s: 15});
  await clock({running: true});
  await page.waitForTimeout(6000);
  await page.evaluate(watchChanges);
  const driving = await measureMap(page);
  const changes = await page.evaluate(() => window.changes.panel);
  return {
    'trip map, car stands': standing,
    'trip map, car drives': `${driving}, ${changes} changes beside the map`,
  };
}
