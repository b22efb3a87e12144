import {bookedEvent} from '@/records/event';

import {ageOptions, checked, isInputValid, missingIn} from './attendeeRules';

const sara = checked({full_name: 'Sara', email: 'sara@mail.example', isMobileNumberValid: true});

it.each([
  [[sara], 2, false, 'persons'],
  [[sara, checked({...sara, email: 'sara@'})], 2, false, 'details'],
  [[checked({...sara, email: 'sara@mail.c'})], 1, false, 'details'],
  [[sara], 1, true, 'age'],
  [[{...sara, age: 0}], 1, true, undefined],
])('says what is missing', (attendees, count, isAgeRequired, missing) => {
  expect(missingIn(attendees, count, isAgeRequired)).toBe(missing);
});

it('offers the ages between both limits, and takes no number for a name', () => {
  const event = (ages: object) => bookedEvent.read({id: 1, is_age_required: 1, ...ages})!;
  expect(ageOptions(event({min_age: 18, max_age: 21}))).toEqual([18, 19, 20, 21]);
  expect(ageOptions(event({min_age: 18, max_age: 17}))).toEqual([]);
  expect(ageOptions(event({}))).toEqual([]);
  expect(['1994', 'Sara 2', ''].map(isInputValid)).toEqual([false, true, false]);
});
