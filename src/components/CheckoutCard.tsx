import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';

import {CustomText} from './CustomText';
import {RowBoundary} from './RowBoundary';
import {SectionCard} from './SectionCard';

/** The card's own padding, for a row that scrolls to its edges. */
export const CARD_PADDING = 16;

type Props = {
  title?: string;
  subtitle?: string;
  /** Stands opposite the title. */
  end?: ReactNode;
  children?: ReactNode;
};

/** One section of a checkout. */
export function CheckoutCard({title, subtitle, end, children}: Props) {
  return (
    <SectionCard rowGap={12} style={styles.card}>
      {title ? (
        <View style={styles.head}>
          <View style={styles.titles}>
            <CustomText type="H4" accessibilityRole="header">
              {title}
            </CustomText>
            {subtitle ? (
              <CustomText type="P3" color={colors.TextUnselected}>
                {subtitle}
              </CustomText>
            ) : null}
          </View>
          {end}
        </View>
      ) : null}
      <RowBoundary>{children}</RowBoundary>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: {marginBottom: 8, borderRadius: 24},
  head: {flexDirection: 'row', alignItems: 'center', gap: 12},
  titles: {flex: 1, gap: 2},
});
