import {fontFiles} from '@brevant/design-system';
import {NavigationContainer} from '@react-navigation/native';

import {isRTL} from '@/device/direction';
import {useAppFonts} from '@/device/fonts';
import {Navigation} from '@/navigation/Navigation';
import {rootNavigationRef} from '@/navigation/rootReference';

import {CombineProvider} from './CombineProvider';

export function App() {
  if (!useAppFonts(fontFiles)) {
    return null;
  }
  return (
    <CombineProvider>
      <NavigationContainer ref={rootNavigationRef} direction={isRTL() ? 'rtl' : 'ltr'}>
        <Navigation />
      </NavigationContainer>
    </CombineProvider>
  );
}
