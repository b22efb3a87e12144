import {
  applyNestedSelection,
  applyPriceFilter,
  cleanPriceText,
  formatPriceChipLabel,
  getPriceRangeFromFilters,
  parsePrice,
} from './filterEntries';

const PRICE = 11;
const HELD = [{id: PRICE, item_id: 1, value: 7}, {id: 2}];

it.each([
  ['300', '100', '100\u00A0QR - 300\u00A0QR'],
  ['0', '', '0\u00A0QR -'],
  ['', 'QR 1.2.3', '- 1.23\u00A0QR'],
  ['١٢٫٥', '.', '12.5\u00A0QR -'],
  ['.', '.', undefined],
])('takes the prices "%s" and "%s" as %s', (least, most, label) => {
  const read = (typed: string) => parsePrice(cleanPriceText(typed));
  const entries = applyPriceFilter(HELD, PRICE, read(least), read(most));
  expect(formatPriceChipLabel(getPriceRangeFromFilters(entries, PRICE), 'QR')).toBe(label);
  expect(entries[0]).toEqual({id: 2});
});

it.each([
  ['another option, in its place', 9, 5, [{id: 9, item_id: 5}, {id: 2}]],
  ['the option in force', 9, 3, [{id: 2}]],
  ['no option', 9, undefined, [{id: 2}]],
  [
    'an option of a plain entry',
    2,
    6,
    [
      {id: 9, item_id: 3},
      {id: 2, item_id: 6},
    ],
  ],
  ['a first option', 4, 1, [{id: 9, item_id: 3}, {id: 2}, {id: 4, item_id: 1}]],
])('applies %s', (_, id, option, expected) => {
  expect(applyNestedSelection([{id: 9, item_id: 3}, {id: 2}], id, option)).toEqual(expected);
});
