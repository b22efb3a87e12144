import {measureList} from '../list.mjs';
import {warm} from '../warm.mjs';

export default async function marketplace({openApp}) {
  const page = await openApp({state: {adverts: []}});
  await page.getByRole('tab', {name: 'Market'}).click();
  const list = page.getByTestId('marketplace_list');
  await warm(page, list, 'customer/marketplace');
  const measureFrom = async share => {
    await list.evaluate((view, part) => view.scrollTo(0, part * view.scrollHeight), share);
    return measureList(page);
  };
  return {
    'marketplace, sections': await measureFrom(0),
    'marketplace, products': await measureFrom(0.6),
  };
}
