import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {colors} from '@/constants/palette';

/** The raised foot of a membership page. */
export function Footer({children}: {children: ReactNode}) {
  const {bottom} = useSafeAreaInsets();
  return <View style={[styles.footer, {paddingBottom: bottom + 16}]}>{children}</View>;
}

const styles = StyleSheet.create({
  footer: {
    gap: 12,
    padding: 16,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    backgroundColor: colors.white,
    boxShadow: '0 -4px 16px rgba(41, 48, 65, 0.1)',
  },
});
