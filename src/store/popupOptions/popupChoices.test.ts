import {OptionDesign, type OptionGroup, TOP_LEVEL} from '@/records/productDetails';

import {firstChoices, toggleChoice} from './popupChoices';

/** Its options are named by the group and their place: "size0", "size1". */
const group = (name: string, prices: number[], more: Partial<OptionGroup> = {}): OptionGroup => ({
  english_name: name,
  pos_id: name,
  parentGroupId: TOP_LEVEL,
  min_selection: 1,
  max_selection: 1,
  free_selection: 0,
  options: prices.map((price, at) => ({english_name: '', price, pos_id: `${name}${at}`})),
  ...more,
});
const units = (groups: OptionGroup[]) =>
  groups.map(({options}) => options.map(option => option.quantity).join(''));

it.each([
  [[5, 3, 4], {min_selection: 2}, '110'],
  [[5, 3, 4], {min_selection: 5}, '221'],
  [[4, 3, 3], {min_selection: 1}, '010'],
  [[5, 3, 4], {min_selection: 0}, '000'],
  [[5, 3, 4], {min_selection: 2, disable_default_selection: 1}, '000'],
  [[], {min_selection: 2}, ''],
] as const)('fills options priced %j of a group with %j as %s', (prices, rule, expected) => {
  const stepper = {max_selection: 9, DesignType: OptionDesign.STEPPER_ROWS, ...rule};
  expect(units(firstChoices([group('dips', [...prices], stepper)]))).toEqual([expected]);
});

it('fills the groups under a new choice and empties those under the former, at any depth', () => {
  const opened = firstChoices([
    group('edge', [1, 0], {parentGroupId: 'crust', parentItemId: 'crust0'}),
    group('size', [0, 9]),
    group('crust', [0, 2], {parentGroupId: 'size', parentItemId: 'size0'}),
    group('halves', [3, 1, 2], {
      parentGroupId: 'size',
      parentItemId: 'size1',
      min_selection: 2,
      max_selection: 2,
    }),
  ]);
  expect(units(opened)).toEqual(['01', '10', '10', '000']);
  const large = toggleChoice(opened, {optionIndex: 1, choiceIndex: 1, quantity: 1});
  expect(units(large)).toEqual(['00', '01', '00', '110']);
});

it('keeps the other groups when a first single choice is made', () => {
  const groups = firstChoices([
    group('size', [0, 9], {disable_default_selection: 1}),
    group('sauce', [2, 1]),
  ]);
  const chosen = toggleChoice(groups, {optionIndex: 0, choiceIndex: 1, quantity: 1});
  expect(units(chosen)).toEqual(['01', '01']);
});
