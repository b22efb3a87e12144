import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import {SCREEN_WIDTH, wp} from '@/utils/sizing';

export const PAGE_INSET = wp(16);
const GAP = 12;

/** Equal cells across the page; it does not scroll. */
export function TileGrid({columns, children}: {columns: number; children: ReactElement[]}) {
  const width = Math.floor((SCREEN_WIDTH - 2 * PAGE_INSET - (columns - 1) * GAP) / columns);
  return (
    <View style={styles.grid}>
      {children.map(child => (
        <View key={child.key} style={{width}}>
          {child}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({grid: {flexDirection: 'row', flexWrap: 'wrap', gap: GAP}});
