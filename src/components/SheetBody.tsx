import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {wp} from '@/utils/sizing';

/** The inside of a sheet, with its margins. */
export function SheetBody({children}: {children: ReactNode}) {
  const {bottom} = useSafeAreaInsets();
  return <View style={[styles.body, {paddingBottom: Math.max(bottom, wp(16))}]}>{children}</View>;
}

const styles = StyleSheet.create({
  body: {gap: wp(12), paddingTop: wp(4), paddingHorizontal: wp(16)},
});
