import {semanticCornerRadius, shadowS, Success, typography} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {useDesignSystem} from './theme';
import {TokenText} from './TokenText';

/** The pill that holds `Option`s side by side. */
export function Segments({children}: {children: ReactNode}) {
  const {colors} = useDesignSystem();
  return (
    <View style={[styles.track, {backgroundColor: colors['surface/secondary']}]}>{children}</View>
  );
}

type Props = {label: string; subtitle?: string; isSelected: boolean; onPress: () => void};

export function Option({label, subtitle, isSelected, onPress}: Props) {
  const {colors} = useDesignSystem();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={subtitle ? `${label}, ${subtitle}` : label}
      aria-selected={isSelected}
      onPress={() => onPress()}
      style={[
        styles.option,
        isSelected && [styles.selected, shadowS, {backgroundColor: colors['surface/base']}],
      ]}>
      <View style={styles.label}>
        {isSelected && <Success size={16} color={colors['icon/brand']} />}
        <TokenText type={typography.bodyS.bold} numberOfLines={1} isCentred style={styles.words}>
          {label}
        </TokenText>
      </View>
      {subtitle ? (
        <TokenText
          type={typography.caption.medium}
          color="text/tertiary"
          numberOfLines={2}
          isCentred
          style={styles.smallWords}>
          {subtitle}
        </TokenText>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: {flexDirection: 'row', padding: 4, borderRadius: semanticCornerRadius.full},
  option: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 40,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: semanticCornerRadius.full,
  },
  // The token's own line cuts the dots under Arabic letters.
  words: {lineHeight: 20},
  smallWords: {lineHeight: 18},
  selected: {zIndex: 1},
  label: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4},
});
