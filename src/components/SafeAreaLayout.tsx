import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {type Edge, SafeAreaView} from 'react-native-safe-area-context';

import {WHITE} from '@/constants/palette';

type Props = {
  children?: ReactNode;
  /** Takes the place of the white ground. */
  containerSyles?: StyleProp<ViewStyle>;
  /** All, unless named. */
  edges?: readonly Edge[];
};

/** Keeps its content clear of notches and bars. */
export function SafeAreaLayout({children, containerSyles = styles.white, edges}: Props) {
  return (
    <SafeAreaView edges={edges} style={containerSyles}>
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({white: {backgroundColor: WHITE}});
