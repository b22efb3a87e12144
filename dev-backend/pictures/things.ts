/**
 * One thing of a motif is an emoji, or one of our drawings with its colours and the emoji that go
 * with it: "pizza.f3c14f.b52a1c", "bowl.e8cf9a.🌿", "plate.🐟.🍋", "jar.d98a14.🐝".
 */
import {emoji, isEmojiCode} from './emoji';
import {at, type Place, raised, type Sheet} from './pen';
import {DISHES} from './things/dishes';
import {PACKS} from './things/packs';
import {TREATS} from './things/treats';

const THINGS = new Map(Object.entries({...DISHES, ...TREATS, ...PACKS}));

const nameOf = (thing = '') => thing.split('.')[0] ?? '';

/** Lies flat on a table, and may be turned any way. */
export const isDish = (thing?: string) => nameOf(thing) in DISHES;

/** Belongs on a laid table; all else is shown as goods. */
export const isServed = (thing?: string) =>
  isDish(thing) || (nameOf(thing) in TREATS && nameOf(thing) !== 'bouquet');

export const isDrawing = (name: string) => THINGS.has(name);

export function drawThing(sheet: Sheet, thing: string | undefined, place: Place) {
  const {pen} = sheet;
  const [name = '', ...parts] = thing?.split('.') ?? [];
  const draw = THINGS.get(name);
  if (!draw) {
    raised(pen, place[2] / 32, () => emoji(pen, name, place));
    return;
  }
  const colours = parts.filter(part => /^[\da-f]{6}$/.test(part)).map(part => `#${part}`);
  const recipe = {colour: colours[0] ?? '#e8cf9a', colours, extras: parts.filter(isEmojiCode)};
  at(pen, place, () => draw(sheet, recipe));
}
