import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Button, Text} from 'react-native';

import {renderSections} from '@test/checkoutSections';
import {press} from '@test/press';

import {useTakeaway} from '@/screens/checkout/order/takeaway/useTakeaway';
import {DeliveryTimeSection} from '@/screens/checkout/shared/sections/time/DeliveryTimeSection';
import {selectOrderPlacing} from '@/store/orderPlacing/orderPlacingSlice';

import {useOrderTime} from './useOrderTime';

function Checkout({vendor_id}: {vendor_id: number}) {
  const schedule = useOrderTime([{vendor_id}]);
  return (
    <>
      <DeliveryTimeSection schedule={schedule} />
      <Button title="Pay" onPress={schedule.ensureSlot} />
      <Text testID="sent">{JSON.stringify(schedule.fields)}</Text>
    </>
  );
}

const open = (vendor: number) => renderSections(<Checkout vendor_id={vendor} />, vendor);
const sent = () => JSON.parse(screen.getByTestId('sent').props.children as string) as unknown;
const HALF_PAST_SEVEN = expect.stringMatching(/^\d{4}-\d\d-\d\d 19:30:00$/) as string;

it('sends a slot only while the order is scheduled', async () => {
  await open(1001);
  await press(/^Schedule/, 'radio');
  await press('Next day');
  await press('7:30 – 8:00 PM', 'radio');
  const later = {is_pre_order: true, preorder_date_time: HALF_PAST_SEVEN};
  expect(sent()).toEqual({...later, ScheduledCalenderDates: []});

  await press(/^Now/, 'radio');
  expect(sent()).toEqual({is_pre_order: false, preorder_date_time: '', ScheduledCalenderDates: []});
});

it('opens no sheet for days that arrive after the customer has gone back to now', async () => {
  const {store} = await open(1001);
  fireEvent.press(screen.getByRole('radio', {name: /^Schedule/}));
  fireEvent.press(screen.getByRole('radio', {name: /^Now/}));
  await waitFor(() =>
    expect(selectOrderPlacing(store.getState()).ScheduleDateAndTimeList).not.toEqual([]),
  );
  expect(screen.queryByText('Choose a delivery time')).toBeNull();
});

it('tells the arrival for a takeaway order only while it is not scheduled', async () => {
  function Takeaway() {
    const order = {source: 'cart' as const, baskets: [], cartLines: [], isTakeaway: true};
    const {arrivalNote, toggleArrival} = useTakeaway(order, async () => true);
    return (
      <>
        <Checkout vendor_id={1001} />
        <Button title="Soon" onPress={() => toggleArrival(10)} />
        <Text testID="note">{arrivalNote}</Text>
      </>
    );
  }
  await renderSections(<Takeaway />, 1001);
  await press(/soon$/i);
  expect(screen.getByTestId('note')).toHaveTextContent('Arriving in 10 min');
  await press(/^Schedule/, 'radio');
  await press('Next day');
  await press('7:30 – 8:00 PM', 'radio');
  expect(screen.getByTestId('note')).toBeEmptyElement();
});

it('asks once for the slot of a forced order, whose calendar gives a date too', async () => {
  const {messages} = await open(1016);
  expect(screen.queryByRole('button', {name: /^Now/})).toBeNull();
  const pay = screen.getByRole('button', {name: /pay/i});
  fireEvent.press(pay);
  fireEvent.press(pay);
  expect(messages()).toEqual(['Please choose a day and a time for your order.']);

  await press('7:30 – 8:00 PM', 'radio');
  expect(sent()).toEqual({
    is_pre_order: true,
    preorder_date_time: HALF_PAST_SEVEN,
    ScheduledCalenderDates: [expect.stringMatching(/^\d{4}-\d\d-\d\d$/)],
  });
});
