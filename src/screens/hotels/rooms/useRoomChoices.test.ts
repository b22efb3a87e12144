import {act, renderHook} from '@testing-library/react-native';

import {roomGroup, type RoomGroup} from '@/records/hotel';

import {useRoomChoices} from './useRoomChoices';

const meals = [
  {title: 'Breakfast', price: 500},
  {title: 'Half board', price: 600},
];
const rates = [
  {title: 'Room only', labels: ['City view'], refundable: false, price: 300},
  {title: 'Room only', labels: ['City view'], refundable: true, price: 350},
  {title: 'Room only', labels: ['Sea view'], refundable: true, price: 390},
  {title: 'With meals', options: meals},
];
const room = (options: object[]) => roomGroup.read({id: 1, options}) as RoomGroup;

it('keeps the chosen rate when the rooms come again in another order, or with other prices', () => {
  let group = room(rates);
  const {result, rerender} = renderHook(() => useRoomChoices([group])(group));
  const answer = (options: object[]) => {
    group = room(options);
    rerender({});
  };
  const choose = (index: number) =>
    act(() => result.current.chooseOption(group.options[index] as (typeof group.options)[0]));
  expect(result.current.booked?.price).toBe(300);

  choose(1);
  answer(rates.toReversed());
  expect(result.current.booked).toMatchObject({refundable: true, price: 350});
  for (const order of [rates, rates.toReversed()]) {
    answer(order.map(rate => ({...rate, price: 400})));
    expect(result.current.booked).toMatchObject({labels: ['City view'], refundable: true});
  }

  answer(rates);
  choose(3);
  act(() => result.current.choosePart(1));
  answer([{title: 'With meals', options: meals.toReversed()}, ...rates.slice(0, 3)]);
  expect(result.current.booked?.title).toBe('Half board');
  answer(rates.slice(0, 3));
  expect(result.current.booked?.price).toBe(300);
});
