/*
 * Wraps the page in the theme and the providers it needs. A host that sets `embedded` keeps its
 * own outer providers and gets only those for the sheets.
 */
import {BottomSheetModalProvider} from '@gorhom/bottom-sheet';
import {useFonts} from 'expo-font';

import {fontFiles} from '../assets/fonts/fontFiles';
import {useDeviceScheme} from '../theme/deviceScheme';
import {ThemeProvider} from '../theme/ThemeProvider';
import {Root} from './Root';
import {SheetScaleProvider} from './sheets/SheetScaleProvider';
import {ShowcaseProviders} from './ShowcaseProviders';

export type ShowcaseProps = {
  /** For a host that already has the gesture root and the safe-area context. */
  embedded?: boolean;
};

export default function Showcase({embedded = false}: ShowcaseProps) {
  const isDark = useDeviceScheme() === 'dark';
  const [fontsLoaded, fontError] = useFonts(fontFiles);

  // False until the fonts have loaded or failed, so the providers mount first with nothing inside.
  // A failure still shows the page, in fallback fonts.
  const root = (fontsLoaded || fontError !== null) && <Root />;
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
