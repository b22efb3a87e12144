import {addChild, addRoom, changeAdults, newRoom, removeChild, removeRoom} from './occupancy';

const ages = [3, 7, 12];
const family = ages.reduce((rooms, age) => addChild(rooms, 0, age), [newRoom()]);

it('takes away the child that was meant, and else the last', () => {
  const without7 = removeChild(family, 0, 1);
  expect(without7).toMatchObject([{numOfChildren: 2, childAges: [3, 12]}]);
  expect(removeChild(without7, 0)).toMatchObject([{numOfChildren: 1, childAges: [3]}]);
});

it('keeps to five rooms and to four adults and four children in each, and changes one alone', () => {
  let rooms = family;
  for (let turn = 0; turn < 6; turn += 1) {
    rooms = changeAdults(addChild(addRoom(rooms), 1, turn), 1, 1);
  }
  expect(rooms).toHaveLength(5);
  expect(rooms[1]).toMatchObject({numOfAdults: 4, childAges: [0, 1, 2, 3]});
  expect(rooms[0]).toEqual(family[0]);
  expect(removeRoom(rooms, 1)[0]).toEqual(family[0]);
  expect(removeRoom(family, 0)).toEqual(family);
});
