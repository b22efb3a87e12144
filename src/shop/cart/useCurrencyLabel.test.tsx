import {act, screen} from '@testing-library/react-native';
import {Text} from 'react-native';

import {markets} from '@dev-backend/town/countries';
import {allowBaskets} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import {saveCountryData} from '@/store/country/countrySlice';

import {useCurrencyLabel} from './useCurrencyLabel';

const Label = () => <Text>{useCurrencyLabel('QAR')}</Text>;

it('names the currency of a shipping market, whatever the text table says', async () => {
  const {store} = renderOnScreen(<Label />, {customer: 141});
  await act(() => allowBaskets(store, {currency: 'SAR', crncy_qtn: 'SAR'}));
  expect(screen.getByText('QAR')).toBeTruthy();

  act(() => void store.dispatch(saveCountryData(markets('')[1] as never)));
  expect(screen.getByText('SAR')).toBeTruthy();
});
