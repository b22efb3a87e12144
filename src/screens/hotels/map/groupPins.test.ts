import {groupPins} from './groupPins';

const pin = (id: string, longitude: number, latitude = 0) => ({
  id,
  label: 'QAR 450',
  latitude,
  longitude,
});
/** From a to c each covers the next; d stands below b, e far away. */
const pins = [pin('a', 0), pin('b', 0.06), pin('c', 0.12), pin('d', 0.06, -0.05), pin('e', 1)];

it.each([
  {scale: 1000, chosen: '', groups: ['ab', 'c', 'd', 'e']},
  {scale: 1000, chosen: 'b', groups: ['bac', 'd', 'e']},
  {scale: 5000, chosen: '', groups: ['a', 'b', 'c', 'd', 'e']},
  {scale: 100, chosen: 'e', groups: ['e', 'abcd']},
])('joins pins that cover one another at $scale points a degree ($chosen)', given => {
  const groups = groupPins(pins, given.scale, given.chosen);
  expect(groups.map(group => group.map(({id}) => id).join(''))).toEqual(given.groups);
});
