import {screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {selectOnTimeAssurance} from '@/store/onTimeAssurance/onTimeAssuranceSlice';

import OnTimeLandingPage from './OnTimeLandingPage';
import {OnTimeVouchersModal} from './OnTimeVouchersModal';

it('keeps the page of the last visit when it cannot be loaded again', async () => {
  const {store, asked} = await startWithPages({Page: OnTimeLandingPage});
  await push('Page', {});
  await screen.findByText('30 minutes late');
  await goBack();

  faultsIn(getWorld('default')).push({path: 'customer/configs', status: 500});
  await push('Page', {});
  await waitFor(() => expect(selectOnTimeAssurance(store.getState()).isLoading).toBe(false));
  await press(/General terms/, 'link');
  expect(asked).toMatchObject([
    {payload: {name: 'Settings', params: {screen: 'TermsAndConditions'}}},
  ]);
});

it.each([
  [0, ['More Details', 'Got it']],
  [1, ['Go To Vouchers']],
  [2, ['More Details', 'Got it']],
])('offers its ways on for %s vouchers', async (count, labels) => {
  const voucher = {title: 'QAR 10', description: '15 minutes late'};
  renderOnScreen(
    <OnTimeVouchersModal
      isVisible
      vouchersData={{
        title: 'Sorry',
        description: '',
        items: Array.from({length: count}, () => voucher),
      }}
      onClose={() => {}}
      onMoreDetail={() => {}}
      handleGoToVouchers={() => {}}
    />,
  );
  const buttons = await screen.findAllByRole('button');
  expect(buttons.map(({props}) => props.accessibilityLabel as string)).toEqual(labels);
});
