import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {colors} from '@/constants/palette';
import {normalize} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {RowBoundary} from './RowBoundary';

/** The card's own padding, for a row that scrolls to its edges. */
export const CARD_PADDING = 16;

type Props = {
  title?: string;
  subtitle?: string;
  /** Stands opposite the title. */
  end?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The plain white card: one section of a form, a checkout or a detail page. */
export function Card({title, subtitle, end, style, children}: Props) {
  return (
    <View style={[styles.card, style]}>
      {title ? (
        <View style={styles.head}>
          <View style={styles.titles}>
            <CustomText type="H4" accessibilityRole="header" color={colors.TextSelected}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: CARD_PADDING,
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  head: {flexDirection: 'row', alignItems: 'center', gap: 12},
  titles: {flex: 1, gap: 2},
});
