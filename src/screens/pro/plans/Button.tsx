import {Spinner} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';

type Props = {
  label: string;
  /** Stands under the label. */
  children?: ReactNode;
  badge?: string;
  isLoading: boolean;
  disabled: boolean;
  onPress: () => void;
};

/** The plan sheet's main button. */
export function Button({label, children, badge, isLoading, disabled, onPress}: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isLoading}
      activeOpacity={0.8}
      disabled={disabled || isLoading}
      onPress={onPress}
      style={[
        styles.button,
        Boolean(badge) && !isLoading && styles.spread,
        disabled && styles.disabled,
      ]}>
      {isLoading ? (
        <Spinner size={24} color={colors.white} />
      ) : (
        <>
          <View style={styles.label}>
            <CustomText type="P1_BOLD" line={2} textAlign="center" color={colors.white}>
              {label}
            </CustomText>
            {children}
          </View>
          {badge ? (
            <View style={styles.badge}>
              <CustomText type="P2_BOLD" color={colors.app.pro.main}>
                {badge}
              </CustomText>
            </View>
          ) : null}
        </>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 58,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: colors.primary,
  },
  spread: {justifyContent: 'space-between', paddingStart: 24},
  disabled: {opacity: 0.3},
  label: {flexShrink: 1},
  badge: {
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 100,
    backgroundColor: colors.white,
  },
});
