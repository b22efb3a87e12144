import {NavigationContainer} from '@react-navigation/native';
import type {ComponentProps} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';

import {
  AlertProvider,
  CustomModalProvider,
  ModalizeAlertProvider,
  SnackbarProvider,
} from '@/components/feedback';
import {LayerHost} from '@/components/LayerHost';

const PHONE = {
  frame: {x: 0, y: 0, width: 390, height: 844},
  insets: {top: 47, bottom: 34, left: 0, right: 0},
};

/** The app's root without its store: what alerts, notices and sheets need to show. */
export const FeedbackRoot = ({
  children,
  ...container
}: ComponentProps<typeof NavigationContainer>) => (
  <SafeAreaProvider initialMetrics={PHONE}>
    <SnackbarProvider>
      <AlertProvider>
        <NavigationContainer {...container}>
          <ModalizeAlertProvider>
            <CustomModalProvider>
              <LayerHost>{children}</LayerHost>
            </CustomModalProvider>
          </ModalizeAlertProvider>
        </NavigationContainer>
      </AlertProvider>
    </SnackbarProvider>
  </SafeAreaProvider>
);
