import {BottomSheetModalProvider} from '@gorhom/bottom-sheet';
import {useFonts} from 'expo-font';
import {lazy, Suspense} from 'react';

import {fontFiles} from '../assets/fonts/fontFiles';
import {useDeviceScheme} from '../theme/deviceScheme';
import {ThemeProvider} from '../theme/ThemeProvider';
import {SheetScaleProvider} from './sheets/SheetScaleProvider';
import {ShowcaseProviders} from './ShowcaseProviders';

// Every screen of an app imports the package: the showcase's own code must not come with it.
const Root = lazy(() => import('./Root').then(module => ({default: module.Root})));

type AppProps = {
  /** For a host that already has the gesture root and the safe-area context. */
  embedded?: boolean;
};

export function App({embedded = false}: AppProps) {
  const isDark = useDeviceScheme() === 'dark';
  const [fontsLoaded, fontError] = useFonts(fontFiles);

  const root = (
    <Suspense fallback={null}>{(fontsLoaded || fontError !== null) && <Root />}</Suspense>
  );
  return (
    <ThemeProvider isDark={isDark}>
      {embedded ? (
        <BottomSheetModalProvider>
          <SheetScaleProvider>{root}</SheetScaleProvider>
        </BottomSheetModalProvider>
      ) : (
        <ShowcaseProviders>{root}</ShowcaseProviders>
      )}
    </ThemeProvider>
  );
}
