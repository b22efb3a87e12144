import {act, screen} from '@testing-library/react-native';

import {renderSections, type} from '@test/checkoutSections';
import {press} from '@test/press';

import {CharityProductsSection} from '@/screens/checkout/order/charity/CharityProductsSection';
import {useTip} from '@/screens/checkout/shared/sections/tips/useTip';
import {useAppSelector} from '@/store/hooks';
import {selectOrderPlacing, updateTipping} from '@/store/orderPlacing/orderPlacingSlice';

import {OrderTip} from './OrderTip';

function Sections({isCash}: {isCash: boolean}) {
  const tip = useTip(
    useAppSelector(state => selectOrderPlacing(state).tipping),
    2,
  );
  return (
    <>
      <OrderTip tip={tip} isOnCashOnDelivery={isCash} isMultiOrder />
      <CharityProductsSection isOnCashOnDelivery={isCash} />
    </>
  );
}
const sections = (isCash: boolean) => <Sections isCash={isCash} />;

it('keeps the tip over a new reply; cash suspends it and drops the donation', async () => {
  const {store, redraw, verifyAgain} = await renderSections(sections(false), 1001);
  const added = () => [
    selectOrderPlacing(store.getState()).tip_amount,
    store.getState().cart.charity.Products.length,
  ];
  await press('QAR 5', 'checkbox');
  await press(/Water for a Day.*Add|Add.*Water for a Day/);
  await verifyAgain();
  expect(added()).toEqual([10, 1]);

  redraw(sections(true));
  expect(added()).toEqual([0, 0]);
  redraw(sections(false));
  expect(added()).toEqual([10, 0]);

  // Of other tips, the chosen one stays chosen.
  const {tipping} = selectOrderPlacing(store.getState());
  const [, five, ten] = tipping?.amounts ?? [];
  const others = [five!, {...ten!, label: 'QAR 7', value: 7, is_selected: true}];
  act(() => void store.dispatch(updateTipping({...tipping!, amounts: others})));
  expect(screen.getByRole('checkbox', {name: 'QAR 7'})).not.toBeChecked();
  expect(added()).toEqual([10, 0]);

  await press('QAR 5', 'checkbox');
  expect(added()).toEqual([0, 0]);
});

it('takes a custom tip only within its limits', async () => {
  const {store} = await renderSections(sections(false), 1001);
  await press('Custom', 'checkbox');
  for (const wrong of ['0', '101', '1e1', '2.555']) {
    await type('Enter Tip Amount', wrong);
    expect(screen.getByRole('button', {name: 'Save'})).toBeDisabled();
  }
  await type('Enter Tip Amount', '٩٩٫٥');
  await press('Save');
  expect(await screen.findByRole('checkbox', {name: 'QAR 99.5'})).toBeChecked();
  expect(selectOrderPlacing(store.getState()).tip_amount).toBe(199);
});
