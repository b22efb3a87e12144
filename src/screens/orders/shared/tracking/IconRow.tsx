import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';

/** An icon on a disc, and beside it some lines. */
export const IconRow = ({icon, children}: {icon: string; children: ReactNode}) => (
  <View style={styles.row}>
    <View style={styles.disc}>
      <Icon name={icon} size={22} color={colors.primary} />
    </View>
    <View style={styles.lines}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: '#F4ECFD',
  },
  lines: {flex: 1, gap: 2},
});
