import {screen} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {pressLast} from '@test/press';
import {openPage, openProApp} from '@test/proApp';

const world = getWorld('default');

it("never shows one vendor's cashback for another", async () => {
  await openProApp(102);
  openPage('CashbackModal', {vendor_id: 1008});
  await screen.findByText(/3% back at/);
  await pressLast('Close');
  faultsIn(world).push({path: 'customer/configs', status: 500});
  openPage('CashbackModal', {vendor_id: 1009});
  expect(screen.queryByText(/3% back at/)).toBeNull();
  await screen.findByRole('button', {name: 'Try again'});
  expect(screen.queryByText(/3% back at/)).toBeNull();

  await pressLast('Join Pro');
  await screen.findByText('Free delivery, every day');
});
