import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Gradient} from '@/components/Gradient';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import {hp, wp} from '@/utils/sizing';

/** A step's buttons, over the end of what scrolls. */
export function ButtonDock({children}: {children: ReactNode}) {
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.dock, {paddingBottom: Math.max(bottom, hp(16))}]}>
      <Gradient colors={pearlsTheme.dock_gradient} locations={[0, 0.52]} style={styles.buttons}>
        {children}
      </Gradient>
    </View>
  );
}

export const dockButton = StyleSheet.create({
  pill: {height: hp(52), paddingVertical: 0},
  label: {fontSize: wp(16)},
});

const styles = StyleSheet.create({
  dock: {position: 'absolute', start: 0, end: 0, bottom: 0},
  buttons: {gap: hp(8), paddingTop: hp(16), paddingHorizontal: wp(16)},
});
