import {fireEvent, screen} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import {PlatformType} from '@/constants/enumerations';
import '@/navigation/stacks';

import Voucher from './Voucher';

const open = () => renderOnScreen(<Voucher />, {customer: 102});

it('leads from an active voucher to its vertical, and from a used one nowhere', async () => {
  const {asked, store} = open();
  fireEvent.press(await screen.findByText('QAR 12 off groceries'));
  expect(store.getState().platform.platform_id).toBe(PlatformType.GROCERY);
  expect(asked).toMatchObject([
    {payload: {name: 'Common', params: {screen: 'PlatformDetails', params: {code: 'FRESH12'}}}},
  ]);

  fireEvent.press(screen.getByRole('tab', {name: 'Used'}));
  fireEvent.press(screen.getByText('One delivery on us'));
  expect(screen.queryByText('QAR 12 off groceries')).toBeNull();
  expect(asked).toHaveLength(1);
});

it('does not call a failed list empty', async () => {
  faultsIn(getWorld('default')).push({path: 'customer/vouchers/get', status: 500});
  open();
  fireEvent.press(await screen.findByRole('button', {name: 'Try again'}));
  expect(await screen.findByText('20% off at restaurants, up to QAR 25')).toBeTruthy();
});
