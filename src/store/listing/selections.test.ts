/*
 * Pins down what a press does to the chosen tiles and chips: add, replace, swap an option or take
 * back.
 */
import type {FilterBy} from '@/records/listing';

import {withFilterBy, withFilterId} from './selections';

// Tile 205 lets others join it: 9 pressed on [205] gives [205, 9], while 205 pressed on [9]
// replaces it.
it.each<[number[], number | null, number[]]>([
  [[7], 9, [9]],
  [[9], 205, [205]],
  [[205], 9, [205, 9]],
  [[205, 9], 9, [205]],
  [[205, 9], 205, [9]],
  [[9], null, [9]],
])('tiles %j and a press on %j give %j', (chosen, id, after) => {
  expect(withFilterId(chosen, id)).toEqual(after);
});

const sorted = (item_id: number) => ({id: 6, item_id});

it.each<[FilterBy[], FilterBy, FilterBy[]]>([
  [[], {id: 4, item_id: 0}, [{id: 4}]],
  [[{id: 4}], {id: 4}, []],
  [[{id: 4}], sorted(2), [{id: 4}, sorted(2)]],
  [[sorted(2), {id: 4}], sorted(3), [sorted(3), {id: 4}]],
  [[sorted(3)], sorted(3), []],
  [[sorted(3)], {id: 6}, []],
])('chips %j and a press on %j give %j', (chosen, pressed, after) => {
  // toStrictEqual also fails on an `item_id: undefined` key, which toEqual would overlook.
  expect(withFilterBy(chosen, pressed)).toStrictEqual(after);
});
