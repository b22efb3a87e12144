import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';
import {alignTo, startSide} from '../base/sides';

export type PriceSize = 'l' | 'm' | 's';

type Props = {
  /** Drawn as it is written: grouping and decimals are the caller's. */
  amount?: string;
  /** The former amount, struck through; none when empty. */
  oldAmount?: string;
  /** Empty for words in place of an amount, which may take two lines. */
  currency?: string;
  size?: PriceSize;
  /** "stacked" puts the former amount on a line of its own. */
  layout?: 'inline' | 'stacked';
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

const TYPES = {
  l: typography.bodyL.accent,
  m: typography.bodyM.accent,
  s: typography.bodyS.accent,
};

// Any less, and the currency runs into the amount at the smallest size.
const GAP = semanticSpacing.component['2xs'];

export function Price({
  amount,
  oldAmount,
  currency,
  size = 'm',
  layout = 'inline',
  arabic = false,
  style,
}: Props) {
  const colors = useColors();
  const locale = arabic ? 'ar' : 'en';
  const type = TYPES[size][locale];
  const current = [type, {color: colors['text/base']}];
  const unit = currency ?? (arabic ? 'ر.ق' : 'QAR');
  const isWords = unit === '';

  // In a view of its own, since a phone forgets the margins of what it centres in a row that wraps.
  const before = Boolean(oldAmount) && (
    <View style={styles.price}>
      <FixedText
        numberOfLines={1}
        style={[
          typography.special.strikethrough[locale],
          {color: colors['text/secondary']},
          styles.amount,
        ]}>
        {oldAmount}
      </FixedText>
    </View>
  );

  const isStacked = layout === 'stacked';
  return (
    <View
      style={[
        isStacked
          ? [styles.column, {alignItems: alignTo(startSide(arabic))}]
          : [styles.line, !isWords && {height: type.lineHeight}],
        style,
      ]}>
      <View style={styles.price}>
        {!isWords && (
          <FixedText numberOfLines={1} style={[current, styles.currency]}>
            {unit}
          </FixedText>
        )}
        <FixedText
          numberOfLines={isWords ? 2 : 1}
          style={[current, styles.amount, isWords && {writingDirection: arabic ? 'rtl' : 'ltr'}]}>
          {amount}
        </FixedText>
      </View>
      {before}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {gap: semanticSpacing.component['3xs']},
  // A former amount without room wraps out of sight: cut short, it would read as another price.
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'flex-start',
    columnGap: GAP,
    overflow: 'hidden',
  },
  price: {flexDirection: 'row', alignItems: 'center', maxWidth: '100%', gap: GAP},
  // Where room is short, the currency never gives way.
  currency: {flexShrink: 0},
  // Amounts are read left to right in Arabic too: "2 837" would else become "837 2".
  amount: {flexShrink: 1, writingDirection: 'ltr'},
});
