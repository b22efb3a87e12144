import {measureList} from '../list.mjs';

const isAwaited = request =>
  request.resourceType() === 'image' || request.url().includes('vendors/list');

const STEP = 1200;

/** Goes down the whole list, so that every page has come and every picture is drawn and cached. */
async function warm(page) {
  const waiting = new Set();
  page.on('request', request => isAwaited(request) && waiting.add(request));
  page.on('requestfinished', request => waiting.delete(request));
  page.on('requestfailed', request => waiting.delete(request));
  const list = page.getByTestId('landing_list');
  const hasMoved = (view, by) => {
    const before = view.scrollTop;
    view.scrollTop += by;
    return view.scrollTop > before;
  };
  // A page may be asked for a moment after the end has been reached.
  for (let rests = 0; rests < 10;) {
    rests = (await list.evaluate(hasMoved, STEP)) ? 0 : rests + 1;
    do {
      await page.waitForTimeout(50);
    } while (waiting.size > 0);
  }
  return list;
}

export default async function landing({openApp}) {
  const page = await openApp({state: {adverts: [], listing: {restaurants: 300}}});
  await page.goto('/?platform_id=1');
  const list = await warm(page);
  const measureFrom = async share => {
    await list.evaluate((view, part) => view.scrollTo(0, part * view.scrollHeight), share);
    return measureList(page);
  };
  return {
    'landing, its sections': await measureFrom(0),
    'landing, 300 vendors': await measureFrom(0.5),
  };
}
