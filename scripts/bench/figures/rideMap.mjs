// What the map of a booking costs while nothing moves on it, and while two dozen cars drive around.
import {measureMap} from '../map.mjs';

const CARS = 24;

/** In the page: counts what is drawn anew outside the map, until it is asked. */
function watchPanel() {
  window.panelChanges = 0;
  new MutationObserver(changes => {
    const ofPanel = changes.filter(({target}) => !target.parentElement?.closest('.maplibregl-map'));
    window.panelChanges += ofPanel.length;
  }).observe(document.body, {subtree: true, childList: true, attributes: true});
}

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
  await page.evaluate(watchPanel);
  const driving = await measureMap(page);
  const changes = await page.evaluate(() => window.panelChanges);
  await clock({running: false});
  // The cars reach their last place.
  await page.waitForTimeout(9000);
  return {
    [`ride map, ${CARS} cars drive`]: `${driving}, ${changes} changes beside the map`,
    'ride map, they stand': await measureMap(page),
  };
}
