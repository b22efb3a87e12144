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
  currency?: string;
  size?: PriceSize;
  /** "stacked" puts the former amount on a line of its own. */
  layout?: 'inline' | 'stacked';
  arabic?: boolean;
  style?: StyleProp<ViewStyle>;
};

const SIZES = {
  l: {text: typography.bodyL.accent, gap: semanticSpacing.component['2xs']},
  m: {text: typography.bodyM.accent, gap: semanticSpacing.component['2xs']},
  s: {text: typography.bodyS.accent, gap: semanticSpacing.component['3xs']},
};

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
  const {text, gap} = SIZES[size];
  const current = [text[locale], {color: colors['text/base']}];

  const now = (
    <>
      <FixedText numberOfLines={1} style={[current, styles.currency]}>
        {currency ?? (arabic ? 'ر.ق' : 'QAR')}
      </FixedText>
      <FixedText numberOfLines={1} style={[current, styles.amount]}>
        {amount}
      </FixedText>
    </>
  );
  const before = Boolean(oldAmount) && (
    <FixedText
      numberOfLines={1}
      style={[
        typography.special.strikethrough[locale],
        {color: colors['text/secondary']},
        styles.oldAmount,
      ]}>
      {oldAmount}
    </FixedText>
  );

  const isStacked = layout === 'stacked';
  return (
    <View
      style={[
        isStacked
          ? [styles.column, {alignItems: alignTo(startSide(arabic))}]
          : [styles.line, {height: text[locale].lineHeight, columnGap: gap}],
        style,
      ]}>
      <View style={[styles.now, {gap}]}>{now}</View>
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
    overflow: 'hidden',
  },
  now: {flexDirection: 'row', alignItems: 'center', maxWidth: '100%'},
  // Where room is short, the currency never gives way.
  currency: {flexShrink: 0},
  // Amounts are read left to right in Arabic too: "2 837" would else become "837 2".
  amount: {flexShrink: 1, writingDirection: 'ltr'},
  oldAmount: {flexShrink: 1, writingDirection: 'ltr'},
});
