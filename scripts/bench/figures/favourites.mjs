import {measureList} from '../list.mjs';

/** The town's first hundred restaurants, three times over. */
const vendors = Array.from({length: 300}, (_, index) => 1001 + (index % 100));

export default async function favourites({openApp}) {
  const page = await openApp({customer: 102, state: {favourites: {102: {vendors}}}});
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'Favourites'}).click();
  return {'300 favourites': await measureList(page)};
}
