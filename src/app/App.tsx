import {fontFiles} from '@brevant/design-system';
import {NavigationContainer} from '@react-navigation/native';
import {useEffect} from 'react';

import {Boundary} from '@/components/Boundary';
import {CustomModalProvider, ModalizeAlertProvider} from '@/components/feedback';
import {LayerHost} from '@/components/LayerHost';
import {KeyConstants} from '@/constants/buildSettings';
import {followCaret} from '@/device/caret';
import {isRTL} from '@/device/direction';
import {useAppFonts} from '@/device/fonts';
import {followKeys} from '@/device/keys';
import {followMouse} from '@/device/scrolling';
import {Navigation} from '@/navigation/Navigation';
import {rootNavigationRef} from '@/navigation/rootReference';
import {DevLabel} from '@/screens/devSettings/shared/DevLabel';
import {connectPages} from '@/services/storeAccess';

import {closePages} from './closePages';
import {CombineProvider} from './CombineProvider';
import {openDevPage} from './devPage';
import {followKeyboardPlace} from './keyboardPlace';
import {ModalProvider} from './ModalProvider';
import {followNarrowedWindow} from './narrowedWindow';
import {Outside} from './outside/Outside';
import {followPageTitles} from './tabTitle';
import {TakeawayMarks} from './TakeawayMarks';

export function App() {
  useEffect(() => followKeys(), []);
  useEffect(() => followMouse(), []);
  useEffect(() => followCaret(), []);
  useEffect(() => followNarrowedWindow(), []);
  useEffect(() => followPageTitles(), []);
  useEffect(() => followKeyboardPlace(), []);
  useEffect(() => connectPages(closePages), []);
  if (!useAppFonts(fontFiles)) {
    return null;
  }
  return (
    <CombineProvider>
      <NavigationContainer
        ref={rootNavigationRef}
        direction={isRTL() ? 'rtl' : 'ltr'}
        documentTitle={{enabled: false}}
        onReady={openDevPage}>
        <ModalizeAlertProvider>
          <CustomModalProvider>
            <LayerHost>
              <ModalProvider>
                <Navigation />
              </ModalProvider>
            </LayerHost>
          </CustomModalProvider>
        </ModalizeAlertProvider>
      </NavigationContainer>
      <TakeawayMarks />
      <Boundary name="Notices and links">
        <Outside />
      </Boundary>
      {KeyConstants.IS_DEV_MODE && <DevLabel />}
    </CombineProvider>
  );
}
