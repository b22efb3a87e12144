import {extraServices} from './flight';

it.each([
  ['a price', 'QAR 25', [25]],
  ['none', undefined, [0]],
  ['nothing in its place', '', [0]],
  // For "QAR 0" nobody could have it.
  ['one that cannot be read', 'on request', []],
])('offers a bag with %s', (_, amount, amounts) => {
  const departure = [{id: 1, title: '23 kg', amount}];
  const read = extraServices.read({baggage: {departure}});
  expect(read?.baggage.departure.map(bag => bag.amount)).toEqual(amounts);
});
