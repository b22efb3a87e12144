import {measureList} from '../list.mjs';
import {warm} from '../warm.mjs';

export default async function landing({openApp}) {
  const page = await openApp({state: {adverts: [], listing: {restaurants: 300}}});
  await page.goto('/?platform_id=1');
  const list = page.getByTestId('landing_list');
  await warm(page, list, 'vendors/list');
  const measureFrom = async share => {
    await list.evaluate((view, part) => view.scrollTo(0, part * view.scrollHeight), share);
    return measureList(page);
  };
  return {
    'landing, its sections': await measureFrom(0),
    'landing, 300 vendors': await measureFrom(0.5),
  };
}
