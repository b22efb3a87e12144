import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {ChevronDown} from '../../icons/ChevronDown';
import {useColors} from '../../theme/useColors';
import {semanticSpacing} from '../../tokens/spacing';
import type {TypeStyle} from '../../tokens/typography';
import {FixedText} from '../base/FixedText';

type CountryButtonProps = {
  callingCode: string;
  flag: ReactNode;
  type: TypeStyle;
  chevronSize: number;
  gap: number;
  accessibilityLabel: string;
  disabled: boolean;
  /** Without it the country is only shown. */
  onPress?: () => void;
};

/** The country of a phone number: flag and calling code. */
export function CountryButton({
  callingCode,
  flag,
  type,
  chevronSize,
  gap,
  accessibilityLabel,
  disabled,
  onPress,
}: CountryButtonProps) {
  const colors = useColors();
  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      aria-label={accessibilityLabel}
      disabled={disabled || !onPress}
      onPress={onPress}
      style={[styles.row, {gap}]}>
      <View style={[styles.row, styles.country]}>
        {flag}
        <FixedText style={[type, styles.callingCode, {color: colors['text/base']}]}>
          {callingCode}
        </FixedText>
      </View>
      <ChevronDown size={chevronSize} color={colors['icon/tertiary']} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  country: {gap: semanticSpacing.component.xs},
  // Else the plus stands behind the digits among Arabic texts.
  callingCode: {writingDirection: 'ltr'},
});
