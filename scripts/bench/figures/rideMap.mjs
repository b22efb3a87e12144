// What the map of a booking costs while nothing moves on it, and while two dozen cars drive around.
import {measureMap, watchChanges} from '../map.mjs';

const CARS = 24;

export default async function rideMap({openApp}) {
  const page = await openApp({customer: 102, state: {adverts: [], greeted: [102]}});
  const world = await page.evaluate(() => localStorage.getItem('baseURL').replace(/api\/$/, ''));
  const clock = change => page.request.post(`${world}clock`, {data: change});
  // The app asks for the nearest few; here come all that the town has.
  await page.route(/vehicles\/nearby/, route => {
    const address = new URL(route.request().url());
    address.searchParams.set('limit', CARS);
    address.searchParams.set('radius', 100);
    return route.continue({url: address.href});
  });
  await page.goto('/?service_type=10');
  await page
    .getByRole('button', {name: /^Where to/})
    .last()
    .click();
  await page.getByLabel('Where to').last().fill('airport');
  await page
    .getByRole('button', {name: /^Airport/})
    .last()
    .click();
  await page.getByRole('radio').first().waitFor();
  await page.waitForFunction(
    count => document.querySelectorAll('.maplibregl-marker').length >= count,
    CARS,
  );
  // The streets come.
  await page.waitForTimeout(6000);
  await page.evaluate(watchChanges);
  const driving = await measureMap(page);
  const {map, panel} = await page.evaluate(() => window.changes);
  if (map === 0) {
    throw new Error('The cars do not drive');
  }
  await clock({running: false});
  // The cars reach their last place.
  await page.waitForTimeout(9000);
  return {
    [`ride map, ${CARS} cars drive`]: `${driving}, ${map} changes on the map, ${panel} beside it`,
    'ride map, they stand': await measureMap(page),
  };
}
