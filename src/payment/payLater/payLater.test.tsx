import {act, fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import AnalyticService from '@/services/analytics/AnalyticService';
import {ApiClient} from '@/services/api/ApiClient';

import {PayLaterBasketPromo} from './PayLaterBasketPromo';
import {normalizePayLaterVendorIds} from './payLaterRules';
import {usePayLaterBasketCheck} from './usePayLaterBasketCheck';

const TITLE = 'Pay in 4 instalments';

function Hub({total}: {total: number}) {
  const check = usePayLaterBasketCheck(total, ['1007', 1007], [1007001], {screenFocused: true});
  return <PayLaterBasketPromo widget={check.widget} ineligibleMessage={check.ineligibleMessage} />;
}

it('asks once for quick changes, opens the terms, and follows the total', async () => {
  await act(() => AnalyticService.initConfig());
  const sent = jest.spyOn(ApiClient, 'request');
  const {redraw} = renderOnScreen(<Hub total={110} />, {customer: 102});
  redraw(<Hub total={120} />);
  fireEvent.press(await screen.findByRole('button', {name: TITLE}));
  expect(await screen.findByText('In 3 months')).toBeTruthy();
  expect(sent.mock.calls.map(([{data}]) => data)).toMatchObject([
    {total_price: 120, vendor_ids: [1007], product_ids: [1007001]},
  ]);

  redraw(<Hub total={20} />);
  expect(await screen.findByText('For orders of QAR 100 to 2000')).toBeTruthy();
  expect(screen.queryByRole('button', {name: TITLE})).toBeNull();

  redraw(<Hub total={0} />);
  expect(screen.queryByText(TITLE)).toBeNull();
});

it('sends each id once, and at most fifty', () => {
  expect(normalizePayLaterVendorIds(['12', 12, 0, -3, 'x', 7])).toEqual([12, 7]);
  expect(
    normalizePayLaterVendorIds(Array.from({length: 60}, (_, index) => index + 1)),
  ).toHaveLength(50);
});
