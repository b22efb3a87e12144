import {getCardType} from './cardRules';

const unknown = {id: 'unknown', prefixes: []};
const types = {
  cardTypes: [
    {id: 'visa', prefixes: ['4']},
    {id: 'mastercard', prefixes: ['51', '5200']},
  ],
  default: unknown,
};

it.each([
  ['4111 1111', 'visa'],
  ['5200-00', 'mastercard'],
  ['52', 'unknown'],
  ['', 'unknown'],
])('%p is %s', (number, id) => {
  expect(getCardType(number, types).id).toBe(id);
});
