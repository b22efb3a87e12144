import {nationalDigits} from './phoneNumber';

it.each([
  ['+974 5500 0101', '55000101'],
  ['00974 55000101', '55000101'],
  ['٩٧٤٥٥٠٠٠١٠١', '55000101'],
  // Half a number stays half a number.
  ['+974 5500', '5500'],
  // Some numbers begin like the code.
  ['9741 2345', '97412345'],
  ['+974 9741 2345', '97412345'],
  ['+966 51 234 5678', '966512345678'],
])('reads %s at home as %s', (typed, digits) => {
  expect(nationalDigits(typed)).toBe(digits);
});

it.each([
  ['966', '966512345678', '512345678'],
  ['+966', '966512345678', '512345678'],
  ['91', '9112345678', '9112345678'],
  ['91', '+91 91123 45678', '9112345678'],
  ['', '+966 512345678', '966512345678'],
])('knows the numbers of %s: %s', (code, typed, digits) => {
  expect(nationalDigits(typed, code)).toBe(digits);
});
