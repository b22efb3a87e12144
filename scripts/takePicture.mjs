// Takes the picture of the README: pages of the built app, side by side.
import {writeFileSync} from 'node:fs';

import {createCanvas, loadImage} from '@napi-rs/canvas';

import {startBench} from './bench/app.mjs';

const PAGES = [
  {customer: 102, path: '/'},
  {customer: 111, path: '/?vendor_id=1001&platform_id=1'},
  {customer: 151, path: '/?order_id=151005&platform_id=1'},
  {customer: 102, path: '/', direction: 'rtl'},
];
/** Makes the row twice as wide as GitHub shows it: a fine screen has two dots where others have one. */
const DENSITY = 1.25;
const GAP = 40;
const CORNER = 56;

async function take(openApp, {customer, path, direction = 'ltr'}) {
  const page = await openApp({customer, state: {adverts: []}, deviceScaleFactor: DENSITY});
  await page.emulateMedia({reducedMotion: 'reduce'});
  await page.evaluate(value => localStorage.setItem('layoutDirection', value), direction);
  const world = await page.evaluate(() => localStorage.getItem('baseURL').replace(/api\/$/, ''));
  // Time stands still, or the rider would be at the door before a slow map has come.
  await page.request.post(`${world}clock`, {data: {running: false}});
  // Paid by card, and its rider has just left the shop.
  const order = {payment_mode: 2, started_at: Date.now() - 137_000};
  await page.request.put(`${world}state`, {data: {orders: {151_005: order}}});
  await page.goto(path);
  await page.getByRole('button', {name: 'Dev', exact: true}).click();
  await page.getByRole('button', {name: 'Hide', exact: true}).click();
  // Pictures and streets come, on a busy machine late.
  await page.waitForTimeout(30_000);
  return loadImage(await page.screenshot());
}

const {openApp, stop} = await startBench();
const phones = await Promise.all(PAGES.map(page => take(openApp, page))).finally(stop);

const [{width, height}] = phones;
const row = createCanvas(phones.length * (width + GAP) - GAP, height);
const pen = row.getContext('2d');
pen.strokeStyle = '#8886';
pen.lineWidth = 5;
for (const phone of phones) {
  pen.save();
  pen.beginPath();
  pen.roundRect(0, 0, width, height, CORNER);
  pen.clip();
  pen.drawImage(phone, 0, 0);
  pen.stroke();
  pen.restore();
  pen.translate(width + GAP, 0);
}
writeFileSync('docs/pictures/app.webp', row.toBuffer('image/webp', 80));
