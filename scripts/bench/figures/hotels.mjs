import {measureList} from '../list.mjs';
import {measurePan} from '../map.mjs';
import {warm} from '../warm.mjs';

/** The town's forty hotels, in the list and on the map. */
export default async function hotels({openApp}) {
  const page = await openApp({state: {adverts: []}});
  await page.goto('/?route=BottomHotel');
  // The town around the phone is proposed.
  await page.getByRole('button', {name: /^Where to.*: /}).waitFor();
  await page.getByRole('button', {name: 'Search', exact: true}).click();
  const list = page.getByTestId('hotel_list');
  await warm(page, list, 'bookings/search');
  await list.evaluate(view => view.scrollTo(0, 0));
  const inList = await measureList(page);
  await page.getByRole('button', {name: 'Map', exact: true}).last().click();
  await page.locator('.maplibregl-marker button').first().waitFor();
  return {'40 hotels': inList, 'map with 40 hotels': await measurePan(page)};
}
