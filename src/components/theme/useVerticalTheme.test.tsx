import {renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {PlatformType} from '@/constants/enumerations';
import AnalyticService from '@/services/analytics/AnalyticService';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {createAppStore} from '@/store/store';

import {HasUsualLook, useVerticalTheme, VERTICAL_THEMES} from './useVerticalTheme';

const {PRIME, GROCERY} = PlatformType;

type Case = {
  flag: string;
  vertical: number;
  useDefault?: boolean;
  inPage?: boolean;
  isPrime: boolean;
  theme: keyof typeof VERTICAL_THEMES;
};

test.each<Case>([
  {flag: 'off', vertical: PRIME, useDefault: undefined, isPrime: false, theme: 'default'},
  {flag: 'on', vertical: PRIME, useDefault: undefined, isPrime: true, theme: 'prime'},
  {flag: 'on', vertical: PRIME, useDefault: true, isPrime: true, theme: 'default'},
  {flag: 'on', vertical: PRIME, inPage: true, isPrime: false, theme: 'default'},
  {flag: 'on', vertical: GROCERY, useDefault: undefined, isPrime: false, theme: 'default'},
  {flag: 'on', vertical: GROCERY, useDefault: false, isPrime: true, theme: 'prime'},
])(
  'flag $flag, vertical $vertical, default look $useDefault, in a page $inPage: $theme',
  ({flag, vertical, useDefault, inPage = false, isPrime, theme}) => {
    jest.spyOn(AnalyticService, 'getVariantValue').mockReturnValue(flag);
    const {store} = createAppStore();
    store.dispatch(updatePlatformId(vertical));
    const {result} = renderHook(() => useVerticalTheme(undefined, useDefault), {
      wrapper: ({children}: {children: ReactNode}) => (
        <Provider store={store}>
          <HasUsualLook value={inPage}>{children}</HasUsualLook>
        </Provider>
      ),
    });
    expect(result.current).toMatchObject({isPrime, theme: VERTICAL_THEMES[theme]});
  },
);
