import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {setInert} from '@/device/inert';

type Props = {isCovered: boolean; role?: 'main'; children: ReactNode};

/** Stays in sight but out of reach while something that wants an answer lies above it. */
export function Coverable({isCovered, role, children}: Props) {
  return (
    <View
      ref={view => setInert(view, isCovered)}
      // Android would build everything inside anew when the view comes and goes.
      collapsable={false}
      aria-hidden={isCovered}
      role={role}
      pointerEvents="box-none"
      style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
