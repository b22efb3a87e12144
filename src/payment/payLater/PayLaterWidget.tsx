import {ChevronForward, semanticCornerRadius, typography} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {shadows} from '@/components/theme/shadows';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';

import {PayLaterIcon} from './PayLaterIcon';
import {hasPayLaterTexts, type PayLaterWidgetInfo} from './payLaterRules';

type Props = {
  data?: PayLaterWidgetInfo;
  onPress?: () => void;
  variant?: 'elevated' | 'default';
  disabled?: boolean;
  /** Stands under the card, which then takes no tap. */
  statusMessage?: string;
};

/** The card alone. `PayLaterBasketPromo` joins it with its terms and asks the flag. */
export function PayLaterWidget({data, onPress, variant, disabled = false, statusMessage}: Props) {
  const text = useText();
  const {colors, isArabic} = useDesignSystem();
  if (!data || !hasPayLaterTexts(data)) {
    return null;
  }
  const {title, subtitle, icon} = data;
  const look = [
    styles.card,
    {backgroundColor: colors[variant === 'elevated' ? 'surface/base' : 'surface/secondary']},
    variant === 'elevated' && styles.elevated,
  ];
  const row = (
    <View style={[styles.row, disabled && styles.disabled]}>
      <PayLaterIcon uri={icon} size={40} />
      <View style={styles.texts}>
        {title ? (
          <TokenText type={typography.bodyS.bold} numberOfLines={1}>
            {title}
          </TokenText>
        ) : null}
        {subtitle ? (
          <TokenText
            type={typography.caption.regular}
            color="text/secondary"
            numberOfLines={2}
            style={styles.subtitle}>
            {subtitle}
          </TokenText>
        ) : null}
      </View>
      {(disabled || onPress) && (
        <ChevronForward arabic={isArabic} size={12} color={colors['icon/secondary']} />
      )}
    </View>
  );

  if (onPress && !disabled && !statusMessage) {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title || text('pay_later_name', 'Pay Later')}
        onPress={onPress}
        style={({pressed}) => [look, pressed && styles.pressed]}>
        {row}
      </Pressable>
    );
  }
  return (
    <View
      accessibilityRole="text"
      style={statusMessage ? [styles.card, {backgroundColor: colors['surface/tertiary']}] : null}>
      <View style={look}>{row}</View>
      {statusMessage ? (
        <TokenText
          type={typography.caption.medium}
          isCentred
          numberOfLines={3}
          style={styles.status}>
          {statusMessage}
        </TokenText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {borderRadius: semanticCornerRadius.component['2xl']},
  elevated: {...shadows.floating},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12},
  texts: {flex: 1, gap: 4},
  subtitle: {lineHeight: 14},
  status: {paddingVertical: 8, paddingHorizontal: 12},
  disabled: {opacity: 0.4},
  pressed: {opacity: 0.85},
});
