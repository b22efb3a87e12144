import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {PressGround} from '@/components/secondPress';
import {MAX_HEIGHT, SCREEN_WIDTH} from '@/utils/sizing';

/** On a phone the whole screen; in anything larger a phone-sized column on a calm ground. */
export const AppColumn = ({children}: {children: ReactNode}) => (
  <PressGround style={styles.ground}>
    <View style={styles.column}>{children}</View>
  </PressGround>
);

const styles = StyleSheet.create({
  ground: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#ECE8F4'},
  column: {
    flex: 1,
    width: SCREEN_WIDTH,
    maxWidth: '100%',
    maxHeight: MAX_HEIGHT,
    overflow: 'hidden',
    backgroundColor: '#fff',
    boxShadow: '0 0 48px rgba(32, 6, 66, 0.14)',
  },
});
