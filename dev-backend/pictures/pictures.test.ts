/*
 * Checks the made-up town's pictures from both ends: the addresses that vendors and menus give
 * out, and the files that the backend answers with. The vendors of one world are read once and
 * shared by the tests. The first two tests look only at names, addresses and motif codes, without
 * drawing anything; the others send requests to the app and look at the bytes, headers and status
 * that come back.
 */
import {devBackend} from '@dev-backend/app';
import {CLIPS} from '@dev-backend/clips/clips';
import {vendorMenu} from '@dev-backend/menus/vendorMenu';
import {vendorsIn} from '@dev-backend/shops/town';
import {bannerPicture, clip, vendorCover, vendorLogo} from '@dev-backend/town/pictures';
import {getWorld} from '@dev-backend/world';

import {ARABIC, ENGLISH} from '@/constants/enumerations';

import {motifCodes} from './address';
import {artworkFile} from './emoji';
import {isDrawing} from './things';

const viewer = {origin: 'http://town', language: ENGLISH} as const;
const vendors = Object.values(vendorsIn(getWorld('pictures')));
/**
 * Vendors without a `branch` all stay; of the others only those whose id ends in 00 to 08. Id 1208
 * stays, 1209 goes.
 */
const brands = vendors.filter(({branch, id}) => !branch || id % 100 <= 8);

test('no two brands share a name, a logo or a cover', () => {
  const marks = brands.flatMap(one => [
    ...one.name,
    vendorLogo(viewer, one),
    vendorCover(viewer, one),
  ]);
  // `indexOf` finds the first place of a mark, so only repeats are left, and a failure prints
  // them.
  expect(marks.filter((mark, index) => marks.indexOf(mark) !== index)).toEqual([]);
});

test('every menu is rich, whole in both languages, and can be drawn', () => {
  const menus = vendors.map(vendor => vendorMenu(vendor).flatMap(({wares}) => wares));
  expect(menus.map(menu => menu.length).filter(count => count < 12 || count > 60)).toEqual([]);
  const wares = menus.flat();
  expect(
    wares.filter(({price, name, description}) => !(price > 0 && name[1] && description[1])),
  ).toEqual([]);

  // The symbol is read back out of the logo's address, so a change to the form of that address
  // must be made here too.
  const symbols = brands.map(one => /logo\/(.+)\.webp/.exec(vendorLogo(viewer, one))?.[1] ?? '');
  const things = wares.flatMap(({emoji, motif = ''}) => motifCodes(`${emoji} ${motif}`));
  const parts = [...new Set([...symbols, ...things].flatMap(thing => thing.split('.')))];
  // Each part between dots must be the name of a drawing, a colour of six hex digits or an emoji
  // with artwork. What passes none of the three is listed.
  expect(
    parts.filter(part => !isDrawing(part) && !/^[\da-f]{6}$/.test(part) && !artworkFile(part)),
  ).toEqual([]);
});

test('a banner is drawn otherwise for Arabic, and for another seed', async () => {
  const draw = async (language: typeof ENGLISH | typeof ARABIC, seed: number) => {
    const design = {
      shape: 'strip',
      title: ['50%', '50%'],
      action: null,
      motif: '🍔',
      seed,
    } as const;
    const answer = await devBackend.request(bannerPicture({...viewer, language}, design));
    return Buffer.from(await answer.arrayBuffer());
  };
  const first = await draw(ENGLISH, 0);
  // A WebP file opens with RIFF and four bytes of length; its own name stands in bytes 8 to 11.
  expect(first.toString('latin1', 8, 12)).toBe('WEBP');
  expect(await draw(ARABIC, 0)).not.toEqual(first);
  expect(await draw(ENGLISH, 1)).not.toEqual(first);
});

test('every clip has its file and its poster', async () => {
  for (const {source, poster} of CLIPS.map(({name}) => clip(viewer, name))) {
    const answers = [await devBackend.request(source), await devBackend.request(poster)];
    expect(answers.map(({headers}) => headers.get('Content-Type'))).toEqual([
      'video/mp4',
      'image/webp',
    ]);
  }
});

test('a clip is served in the parts that a player asks for', async () => {
  const ask = async (range: string) => {
    const answer = await devBackend.request(clip(viewer, 'pizza').source, {
      headers: {Range: range},
    });
    const {byteLength} = await answer.arrayBuffer();
    return [answer.status, answer.headers.get('Content-Range'), byteLength] as const;
  };
  const [, , size] = await ask('');
  expect(await ask('bytes=0-1')).toEqual([206, `bytes 0-1/${size}`, 2]);
  expect(await ask('bytes=100-')).toEqual([206, `bytes 100-${size - 1}/${size}`, size - 100]);
  // Both ends of a range count. For a clip of 1000 bytes the last ten are 990-999, and a start at
  // 1000 is already past the end, hence the 416 below.
  expect(await ask('bytes=-10')).toEqual([206, `bytes ${size - 10}-${size - 1}/${size}`, 10]);
  expect(await ask(`bytes=${size}-`)).toEqual([416, `bytes */${size}`, 0]);
});
