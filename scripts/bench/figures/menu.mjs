import {measureList} from '../list.mjs';
import {medians} from '../timing.mjs';

const LONG_MENU = {id: 1012, name: 'El Cactus'};
/** It has 32 products. */
const SHORT_MENU = {id: 1001, name: 'Forno Rosso'};
const MOST_TIMES = 1.5;

const worldOf = async page =>
  (await page.evaluate(() => localStorage.baseURL)).replace(/api\/$/, '');

/** Gives the milliseconds from the tap on a favourite to the first frame with its products. */
async function openMenu(page, {name}) {
  const timing = page.evaluate(async () => {
    const tap = await new Promise(done =>
      addEventListener('pointerup', done, {capture: true, once: true}),
    );
    do {
      await new Promise(requestAnimationFrame);
    } while (!document.querySelector('[data-testid=vendor_menu] [aria-label^="Add: "]'));
    return performance.now() - tap.timeStamp;
  });
  await page.getByRole('button', {name: new RegExp(`^${name}`)}).click();
  return timing;
}

async function timeOpening(page, vendor) {
  const ms = await openMenu(page, vendor);
  await page.waitForTimeout(600);
  await page.getByRole('button', {name: 'Back', exact: true}).click();
  await page.getByTestId('vendor_menu').waitFor({state: 'detached'});
  return ms;
}

/** The local back end draws each picture when it is first asked for. */
async function warmPictures(page) {
  const answer = await page.request.get(
    `${await worldOf(page)}api/public/products?vendor_id=${LONG_MENU.id}`,
  );
  const products = (await answer.json()).data.product_list.flatMap(category => category.products);
  const pictures = products.slice(0, 200).map(product => product.product_img);
  await page.evaluate(
    all => Promise.all(all.map(address => fetch(address).then(one => one.blob()))),
    pictures,
  );
}

async function tapTab(page, position) {
  const menu = page.getByTestId('vendor_menu');
  const tab = menu.getByTestId(/_category_button$/).nth(position);
  await tab.click();
  await page.waitForTimeout(1000);
  const title = menu.getByRole('heading', {name: await tab.innerText(), exact: true});
  const distance = (await title.boundingBox()).y - (await tab.boundingBox()).y;
  return distance > 0 && distance < 150 ? 'lands on its title' : `misses its title by ${distance}`;
}

export default async function menu({openApp}) {
  // She has not ordered yet: "Order again" above one of the menus would show its products earlier.
  const favourites = {111: {vendors: [SHORT_MENU.id, LONG_MENU.id], products: []}};
  const page = await openApp({customer: 111, state: {adverts: [], favourites}});
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'Favourites'}).click();
  await warmPictures(page);
  const {short, long} = await medians(async () => ({
    short: await timeOpening(page, SHORT_MENU),
    long: await timeOpening(page, LONG_MENU),
  }));
  const times = long / short;
  await openMenu(page, LONG_MENU);
  return {
    'menu of 30 opens': `${Math.round(short)} ms`,
    'menu of 800 opens': `${Math.round(long)} ms, ${times.toFixed(2)} times${times > MOST_TIMES ? '  (over the limit)' : ''}`,
    'menu of 800': await measureList(page),
    'its 20th tab': await tapTab(page, 19),
  };
}
