import {renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {PlatformType} from '@/constants/enumerations';
import AnalyticService from '@/services/analytics/AnalyticService';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {createAppStore} from '@/store/store';

import {useVerticalTheme, VERTICAL_THEMES} from './useVerticalTheme';

const {PRIME, GROCERY} = PlatformType;

test.each([
  {flag: 'off', vertical: PRIME, useDefault: undefined, isPrime: false, theme: 'default'},
  {flag: 'on', vertical: PRIME, useDefault: undefined, isPrime: true, theme: 'prime'},
  {flag: 'on', vertical: PRIME, useDefault: true, isPrime: true, theme: 'default'},
  {flag: 'on', vertical: GROCERY, useDefault: undefined, isPrime: false, theme: 'default'},
  {flag: 'on', vertical: GROCERY, useDefault: false, isPrime: true, theme: 'prime'},
] as const)(
  'flag $flag, vertical $vertical, default look $useDefault: $theme',
  ({flag, vertical, useDefault, isPrime, theme}) => {
    jest.spyOn(AnalyticService, 'getVariantValue').mockReturnValue(flag);
    const {store} = createAppStore();
    store.dispatch(updatePlatformId(vertical));
    const {result} = renderHook(() => useVerticalTheme(undefined, useDefault), {
      wrapper: ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>,
    });
    expect(result.current).toMatchObject({isPrime, theme: VERTICAL_THEMES[theme]});
  },
);
