import {type OptionGroup, TOP_LEVEL} from '@/records/productDetails';

import {
  changeOption,
  exceedsMaximum,
  fillInitialOptions,
  handleQuantityDistribution,
  isChoiceComplete,
  visibleChoices,
} from './options';

/** Options have the id 10 × the group's, plus their place. */
const group = (id: number, prices: number[], more: Partial<OptionGroup> = {}): OptionGroup => ({
  id,
  english_name: '',
  min_selection: 0,
  max_selection: 3,
  free_selection: 0,
  pos_id: `g${id}`,
  parentGroupId: TOP_LEVEL,
  options: prices.map((price, at) => ({
    id: id * 10 + at,
    english_name: '',
    price,
    pos_id: `o${id * 10 + at}`,
  })),
  ...more,
});
const single = {min_selection: 1, max_selection: 1};
const under = (option: number) => ({
  parentGroupId: `g${Math.floor(option / 10)}`,
  parentItemId: `o${option}`,
});
const picked = (id: number, options: number[]) => ({
  id,
  pos_id: `g${id}`,
  options: options.map(option => ({id: option, added: true, quantity: 1})),
});
const units = (groups: OptionGroup[]) =>
  groups.map(one => one.options.map(option => (option.added ? option.quantity : 0)));
const tap = (groups: OptionGroup[], optionIndex: number, choiceIndex: number, quantity = 1) =>
  changeOption(groups, {optionIndex, choiceIndex, quantity});

it.each([
  [1, [3, 1, 2], [0, 1, 0]],
  [2, [3, 1, 2], [0, 1, 1]],
  [5, [4, 2], [2, 3]],
  [1, [2, 2], [1, 0]],
  [0, [1, 2], [0, 0]],
])('spreads %i units over the prices %j', (total, prices, expected) => {
  const options = handleQuantityDistribution(total, group(1, prices).options);
  expect(options.map(option => option.quantity)).toEqual(expected);
});

describe('sizes that each open a required group of two', () => {
  const groups = [
    group(1, [0, 5], single),
    group(2, [1, 0, 2], {min_selection: 2, ...under(10)}),
    group(3, [2, 1, 3], {min_selection: 2, ...under(11)}),
    group(4, [1, 1], {parentItemId: ''}),
  ];

  it('start complete, and need one more unit after a change of size', () => {
    const first = tap(fillInitialOptions(groups), 3, 1);
    expect(units(first)).toEqual([
      [1, 0],
      [1, 1, 0],
      [0, 0, 0],
      [0, 1],
    ]);
    expect(isChoiceComplete(first)).toBe(true);
    expect(tap(first, 0, 0)).toBe(first);

    const large = tap(first, 0, 1);
    expect(units(large)).toEqual([
      [0, 1],
      [0, 0, 0],
      [0, 1, 0],
      [0, 1],
    ]);
    expect(isChoiceComplete(large)).toBe(false);
    expect(isChoiceComplete(tap(large, 2, 0))).toBe(true);
  });

  it('come back from a cart line by id', () => {
    const restored = fillInitialOptions(groups, [
      picked(1, [11]),
      picked(3, [30, 32]),
      picked(4, [41]),
    ]);
    expect(units(restored)).toEqual([
      [0, 1],
      [0, 0, 0],
      [1, 0, 1],
      [0, 1],
    ]);
  });
});

it('restores an option only in the group in which it was chosen', () => {
  const [sauce, dip] = [group(1, [3, 4]), group(2, [3, 4])];
  const both = [sauce, {...dip, options: sauce.options}];
  expect(units(fillInitialOptions(both, [picked(2, [11])]))).toEqual([
    [0, 0],
    [0, 1],
  ]);
  // The lines of a past order lack `pos_id`.
  expect(units(fillInitialOptions(both, [{...picked(1, [10]), pos_id: undefined}]))).toEqual([
    [1, 0],
    [0, 0],
  ]);
});

it('keeps what was chosen below another group that offers the same option', () => {
  const [size, side] = [group(1, [0, 5], single), group(2, [0, 5], single)];
  const dip = group(3, [1, 2], {...single, parentGroupId: 'g2', parentItemId: 'o11'});
  const groups = fillInitialOptions([size, {...side, options: size.options}, dip]);
  const dipped = tap(tap(groups, 1, 1), 2, 1);
  expect(units(tap(dipped, 0, 1))).toEqual([
    [0, 1],
    [0, 1],
    [0, 1],
  ]);
});

it('leaves a group without a default empty, and required', () => {
  const groups = fillInitialOptions([group(1, [1, 2], {...single, disable_default_selection: 1})]);
  expect(isChoiceComplete(groups)).toBe(false);
  expect(isChoiceComplete(tap(groups, 0, 1))).toBe(true);
});

it('lets a full group go down, but not up', () => {
  const full = tap(
    tap([group(1, [1, 2], {max_selection: 1}), group(2, [1, 2], {DesignType: 4})], 0, 0),
    1,
    0,
    3,
  );
  for (const optionIndex of [0, 1]) {
    expect(exceedsMaximum(full, {optionIndex, choiceIndex: 1, quantity: 1})).toBe(true);
    expect(tap(full, optionIndex, 1)).toBe(full);
  }
  expect(units(tap(tap(full, 0, 0), 1, 0, 2))).toEqual([
    [0, 0],
    [2, 0],
  ]);
  expect(tap(full, 2, 0)).toBe(full);

  // An edited line, whose group takes fewer by now.
  const overfull = full.map(one => ({...one, max_selection: 2}));
  expect(tap(overfull, 1, 1)).toBe(overfull);
});

it('neither sends nor requires what lies below an option that was taken away', () => {
  const groups = [
    group(1, [2]),
    group(2, [3], under(10)),
    group(3, [4, 5], {min_selection: 2, ...under(20)}),
  ];
  const open = tap(tap(tap(groups, 0, 0), 1, 0), 2, 0);
  expect(units(visibleChoices(open))).toEqual([[1], [1], [1, 0]]);
  expect(isChoiceComplete(open)).toBe(false);

  const closed = tap(open, 0, 0);
  expect(units(visibleChoices(closed))).toEqual([[0], [0], [0, 0]]);
  expect(isChoiceComplete(closed)).toBe(true);
});

it('asks for nothing that cannot be chosen, and keeps what was filled in there', () => {
  const required: Partial<OptionGroup> = {min_selection: 1, disable_default_selection: 1};
  const groups = fillInitialOptions([
    group(1, [25], {min_selection: 1, max_selection: 0}),
    group(2, [4], under(10)),
    group(3, [3], {...required, max_selection: 0}),
    group(4, [], required),
    group(5, [5, 6], {...required, min_selection: 2, max_selection: 1}),
  ]);
  expect(units(visibleChoices(tap(groups, 1, 0)))).toEqual([[1], [1], [0], [], [0, 0]]);
  expect(isChoiceComplete(groups)).toBe(false);
  expect(isChoiceComplete(tap(groups, 4, 0))).toBe(true);
});
