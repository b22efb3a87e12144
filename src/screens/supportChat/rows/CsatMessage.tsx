import {
  ButtonPrimary,
  semanticCornerRadius,
  semanticSize,
  semanticSpacing,
  semanticStroke,
  Star,
  typography,
} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {useDesignSystem} from '@/components/theme';
import {TokenText} from '@/components/TokenText';
import {chosen} from '@/device/chosen';
import {useText} from '@/hooks/useText';

import type {Csat} from './chatRows';
import {useCsat} from './useCsat';

const STARS = [1, 2, 3, 4, 5];

/** The survey at the end of a conversation. */
export function CsatMessage(csat: Csat) {
  const text = useText();
  const {colors, isArabic} = useDesignSystem();
  const {filled, isLocked, isSending, choose, submit} = useCsat(csat);
  if (csat.status === 'dismissed') {
    return null;
  }
  const look = {backgroundColor: colors['surface/base'], borderColor: colors['border/subtle']};
  return (
    <View style={[styles.card, look]}>
      <View style={styles.header}>
        <TokenText type={typography.bodyM.bold}>{text('support_csat_title', 'Feedback')}</TokenText>
        <TokenText type={typography.bodyS.regular} color="text/secondary">
          {text('support_csat_subtitle', 'How would you rate your experience')}
        </TokenText>
      </View>
      <View style={styles.stars}>
        {STARS.map(star => (
          <Pressable
            key={star}
            accessibilityRole="button"
            aria-label={String(star)}
            {...chosen(star <= filled)}
            disabled={isLocked || isSending}
            onPress={() => choose(star)}>
            <Star
              size={semanticSize.component.m}
              color={colors[star <= filled ? 'icon/rating' : 'icon/tertiary']}
            />
          </Pressable>
        ))}
      </View>
      {!isLocked && (
        <ButtonPrimary
          fullWidth
          arabic={isArabic}
          label={text('support_csat_submit', 'Submit')}
          disabled={filled === 0}
          loading={isSending}
          onPress={submit}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: semanticSpacing.component.s,
    marginHorizontal: semanticSpacing.layout.s,
    marginVertical: semanticSpacing.component.m,
    padding: semanticSpacing.section.m,
    borderWidth: semanticStroke.m,
    borderRadius: semanticCornerRadius.container.m,
    borderTopEndRadius: semanticCornerRadius.container.l,
  },
  header: {gap: semanticSpacing.component.xs},
  stars: {flexDirection: 'row', gap: semanticSpacing.component['2xs']},
});
