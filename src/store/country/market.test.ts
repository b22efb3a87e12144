import type {RootState} from '@/store/store';

import {currencyOf} from './market';

it.each([
  [['USD', 'EUR'], 'USD'],
  [['ر.ق', 'USD'], 'QAR'],
  [['$', 'USD'], 'USD'],
  [['QR'], 'QAR'],
  [['', undefined], 'SAR'],
])('takes of %j the code, else that of the market', (own, currency) => {
  const state = {country: {country_data: {currency_en: 'SAR'}}} as RootState;
  expect(currencyOf(state, ...own)).toBe(currency);
});
