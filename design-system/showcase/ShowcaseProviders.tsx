/*
 * Nests the providers from the outside in: gestures, safe area, sheets, then the sheet scale, so
 * the sheets find the first two above them.
 */
import {BottomSheetModalProvider} from '@gorhom/bottom-sheet';
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {SafeAreaProvider} from 'react-native-safe-area-context';

import {SheetScaleProvider} from './sheets/SheetScaleProvider';

/** What the showcase needs around it when it is an application of its own. */
export function ShowcaseProviders({children}: {children: ReactNode}) {
  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider>
        <BottomSheetModalProvider>
          <SheetScaleProvider>{children}</SheetScaleProvider>
        </BottomSheetModalProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/**
 * Gives the gesture root the full height, which the page's own `flex: 1` needs to fill.
 */
const styles = StyleSheet.create({fill: {flex: 1}});
