import type {Occupancy} from '@/records/hotel';

import {
  addAge,
  addChild,
  addRoom,
  changeAdults,
  lacksAge,
  newRoom,
  removeChild,
  removeRoom,
} from './occupancy';

const withChild = (rooms: Occupancy[], at: number, age: number) =>
  addAge(addChild(rooms, at), at, age);

const ages = [3, 7, 12];
const family = ages.reduce((rooms, age) => withChild(rooms, 0, age), [newRoom()]);

it('takes away the child that was meant, and else the last', () => {
  const without7 = removeChild(family, 0, 1);
  expect(without7).toMatchObject([{numOfChildren: 2, childAges: [3, 12]}]);
  expect(removeChild(without7, 0)).toMatchObject([{numOfChildren: 1, childAges: [3]}]);
});

it('misses the age of a child until it is told or the child taken away', () => {
  const asking = addChild(family, 0);
  expect(asking.some(lacksAge)).toBe(true);
  expect(addAge(asking, 0, 5).some(lacksAge)).toBe(false);
  expect(removeChild(asking, 0)).toEqual(family);
});

it('keeps to five rooms and to four adults and four children in each, and changes one alone', () => {
  let rooms = family;
  for (let turn = 0; turn < 6; turn += 1) {
    rooms = changeAdults(addChild(addRoom(rooms), 1), 1, 1);
  }
  expect(rooms).toHaveLength(5);
  expect(rooms[1]).toMatchObject({numOfAdults: 4, numOfChildren: 4});
  expect(rooms[0]).toEqual(family[0]);
  expect(removeRoom(rooms, 1)[0]).toEqual(family[0]);
  expect(removeRoom(family, 0)).toEqual(family);
});
