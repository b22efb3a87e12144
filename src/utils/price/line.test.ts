import {amountMissing} from './cents';
import {type Line, sumCartPromotionalTotals, unitPrice} from './line';

const chosen = (price: number, quantity?: number) => ({price, quantity, added: true});
const tenPercent = {product_price: 20, has_promotion: 1, promotion_type_id: 5, promotion_value: 10};
const threeOff = {...tenPercent, promotion_type_id: 4, promotion_value: 3};
const included = [{promotion_include_options: true, options: [chosen(5)]}];

it.each<[string, Line, number]>([
  ['a percentage also lowers included options', {...tenPercent, optionList: included}, 22.5],
  ['but no others', {...tenPercent, optionList: [{options: [chosen(5)]}]}, 23],
  ['a fixed amount never lowers options', {...threeOff, optionList: included}, 22],
  ['nor below zero', {...threeOff, product_price: 2, optionList: included}, 5],
  ['the lowered price as it was sent', {...tenPercent, promotion_price: 17.5}, 17.5],
  ['a promotion marked by a text is none', {...tenPercent, has_promotion: '1'}, 20],
  ['another kind of promotion', {...tenPercent, promotion_type_id: 2, promotion_price: 9}, 20],
  [
    'a promoted price without its rule',
    {product_price: 20, has_promotion: true, promotion_price: 16},
    16,
  ],
  [
    'the dearest are free',
    {optionList: [{free_selection: 2, options: [chosen(6), chosen(1), chosen(4)]}]},
    1,
  ],
  [
    'with all their units',
    {optionList: [{free_selection: 1, options: [chosen(2), chosen(5, 3)]}]},
    2,
  ],
  [
    'more free than chosen',
    {optionList: [{free_selection: 3, options: [chosen(2), chosen(5)]}]},
    0,
  ],
  ['units of an option', {product_price: '12.50', optionList: [{options: [chosen(3, 2)]}]}, 18.5],
  ['add-ons once, and only marked ones', {adonsList: [chosen(3, 2), {price: 5}]}, 3],
])('%s', (_, line, expected) => {
  expect(unitPrice(line)).toBeCloseTo(expected);
});

it('sums a cart with and without its promotions', () => {
  const line = {
    ...tenPercent,
    product_price: '20',
    quantity: 2,
    adonsList: [chosen(3), {price: 5, added: false}],
    removeList: [chosen(1)],
    optionList: [
      {
        free_selection: 1,
        promotion_include_options: true,
        options: [chosen(4), chosen(6), {price: 2}],
      },
    ],
  };
  expect(sumCartPromotionalTotals([line])).toEqual({
    originalTotal: 54,
    promotionalTotal: expect.closeTo(49.2),
    discount: expect.closeTo(4.8),
  });
  expect(sumCartPromotionalTotals([{product_price: 7, quantity: 0}]).promotionalTotal).toBe(7);
});

it('compares with a limit in whole cents', () => {
  expect(amountMissing(37.66 + 5.94 + 6.4, 50)).toBe(0);
  expect(amountMissing(32.4, 50)).toBe(17.6);
});
