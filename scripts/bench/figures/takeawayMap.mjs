import {measurePan, PAN} from '../map.mjs';

const PINS = 100;
const MOST_STEPS = 30;

/** The restaurants offer their map once the chip for pick-up, far down the landing, is on. */
async function openMap(page) {
  await page.goto('/?platform_id=1');
  const list = page.getByTestId('landing_list');
  const chip = list.getByText('Pick-up', {exact: true}).last();
  for (let steps = 0; steps < MOST_STEPS && !(await chip.isVisible()); steps += 1) {
    await list.evaluate(view => view.scrollBy(0, 400));
    await page.waitForTimeout(400);
  }
  await chip.click();
  await list.getByRole('button', {name: 'Open map'}).last().click();
}

async function zoomOut(page, pins) {
  await page.mouse.move(PAN.x, PAN.y);
  for (let zooms = 0; (await pins.count()) < PINS; zooms += 1) {
    if (zooms === MOST_STEPS) {
      throw new Error(`The map has only ${await pins.count()} pins`);
    }
    const answered = page.waitForResponse(/vendors\/nearby/);
    await page.mouse.wheel(0, 600);
    await answered;
    await page.waitForTimeout(500);
  }
}

export default async function takeawayMap({openApp}) {
  const page = await openApp({state: {adverts: []}});
  await openMap(page);
  const pins = page.getByTestId('vendors_map').locator('button');
  await pins.first().waitFor();
  // Without a graphics card the streets alone are slow: the first line tells by how much.
  const first = await measurePan(page);
  const few = await pins.count();
  await zoomOut(page, pins);
  return {[`map with ${few} pins`]: first, [`map with ${PINS} pins`]: await measurePan(page)};
}
