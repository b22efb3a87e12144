import type {ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {CARD_PADDING} from '@/components/CheckoutCard';

/** A few chips or tiles that scroll to the edges of their card. */
export function SidewaysRow({gap = 8, children}: {gap?: number; children: ReactNode}) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={[styles.content, {gap}]}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {marginHorizontal: -CARD_PADDING},
  content: {paddingHorizontal: CARD_PADDING},
});
