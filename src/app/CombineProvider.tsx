import type {ReactNode} from 'react';
import {Platform, StatusBar, StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {PersistGate} from 'redux-persist/integration/react';

import {Boundary} from '@/components/Boundary';
import {AlertProvider, SnackbarProvider} from '@/components/feedback';
import {DirectionRoot} from '@/device/direction';
import {prepareStart} from '@/store/app/prepareStart';
import store, {persistedStore} from '@/store/store';

import {AppColumn} from './AppColumn';
import {AppFailure} from './AppFailure';
import {keepPress} from './keepPress';

const pressKeeper = Platform.OS === 'ios' && {onScrollShouldSetResponderCapture: keepPress};

/** What every screen stands in. Nothing shows until the stored partitions are back. */
export function CombineProvider({children}: {children: ReactNode}) {
  return (
    <Provider store={store}>
      <PersistGate persistor={persistedStore} onBeforeLift={() => prepareStart(store)}>
        <GestureHandlerRootView {...pressKeeper} style={styles.fill}>
          <DirectionRoot>
            <AppColumn>
              <SafeAreaProvider initialMetrics={initialWindowMetrics}>
                {/* For pages that say nothing else: there Android would write its clock in white. */}
                <StatusBar animated translucent barStyle="dark-content" />
                <Boundary name="The app" fallback={({retry}) => <AppFailure onRetry={retry} />}>
                  <SnackbarProvider>
                    <AlertProvider>{children}</AlertProvider>
                  </SnackbarProvider>
                </Boundary>
              </SafeAreaProvider>
            </AppColumn>
          </DirectionRoot>
        </GestureHandlerRootView>
      </PersistGate>
    </Provider>
  );
}

// What hangs over the edge, such as the developer ribbon, must not make a browser scroll.
const styles = StyleSheet.create({fill: {flex: 1, overflow: 'hidden'}});
