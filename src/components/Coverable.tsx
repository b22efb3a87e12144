import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {setInert} from '@/device/inert';

type Props = {
  isCovered: boolean;
  /** The landmark to which screen readers jump. */
  isMain?: boolean;
  children: ReactNode;
};

/** Stays in sight but out of reach while something that wants an answer lies above it. */
export function Coverable({isCovered, isMain = false, children}: Props) {
  return (
    <View
      ref={view => setInert(view, isCovered)}
      // Android would build everything inside anew when the view comes and goes.
      collapsable={false}
      aria-hidden={isCovered}
      role={isMain ? 'main' : undefined}
      pointerEvents="box-none"
      style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
