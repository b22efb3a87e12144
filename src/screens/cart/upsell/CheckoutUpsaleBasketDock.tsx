/*
 * Floats a checkout button over the page, with the total and delivery time in it and, when there
 * is a progress message, a strip below. All figures come ready in `facts`; the dock only formats
 * them. The button calls `orderVerify` and leaves everything after that to the parent. The space
 * at the screen's bottom edge is filled by the strip or, without a message, by an empty view.
 */
import {
  BadgeIcon,
  ChevronForward,
  semanticCornerRadius,
  semanticSize,
  semanticSpacing,
  shadowM,
  typography,
} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {leftToRight, RIGHT_TO_LEFT_MARK} from '@/i18n/bidi';
import {formatNumber} from '@/i18n/money';
import type {CartFacts} from '@/screens/cart/useCartFacts';
import {PageEnd} from '@/shop/cart/cartButton/PageEnd';
import {pills} from '@/shop/cart/cartButton/pill';
import {useProProgressText} from '@/shop/cart/progress/ProProgress';

type Props = {facts: CartFacts; bottomSpace: number; orderVerify: () => void};

/**
 * `as const` keeps the colour a literal token name, not just a string. The struck price spreads it
 * too, so both amounts share one style.
 */
const CAPTION = {type: typography.caption.medium, color: 'text/on-brand'} as const;

/** The checkout button that floats over the upsell's products, and a member's way to free delivery. */
export function CheckoutUpsaleBasketDock({facts, bottomSpace, orderVerify}: Props) {
  const text = useText();
  const {colors, isArabic} = useDesignSystem();
  const {currency} = useCurrencyFormatter();
  // `finalTotal` is the amount on the button, while `displayTotal` only feeds the progress
  // message. The struck total shows just when `showStrikethrough` is set, and without a currency.
  const {showStrikethrough, strikethroughTotal, finalTotal, displayTotal} = facts.cartPriceTotals;
  // An empty result drops the strip, not only its text.
  const message = useProProgressText(displayTotal, facts.proMinimum);
  // `bottomSpace` is used once in either case: at 34, the strip gets 34 of padding below its text,
  // or the empty view is 34 high, so the button stays clear of the edge. `filter(Boolean)` drops a
  // missing delivery time together with its bullet. Each amount is wrapped by `leftToRight` on its
  // own, so that its digits and signs keep their order within an Arabic line.
  return (
    <View style={styles.dock}>
      <PageEnd />
      <Pressable
        accessibilityRole="button"
        testID="checkout_button"
        onPress={orderVerify}
        style={[pills.floating, {backgroundColor: colors['surface/brand-base']}]}>
        <TokenText type={typography.bodyL.accent} color="text/on-brand">
          {text('Checkout_in_cart', 'Checkout')}
        </TokenText>
        <TokenText {...CAPTION} numberOfLines={1}>
          {/* A line takes its direction from its first letter, which here is the currency's. */}
          {isArabic && RIGHT_TO_LEFT_MARK}
          {showStrikethrough && (
            <TokenText {...CAPTION} style={styles.struck}>
              {leftToRight(formatNumber(strikethroughTotal, {cents: true}))}
            </TokenText>
          )}
          {showStrikethrough && ' '}
          {[leftToRight(currency(finalTotal, {cents: true})), facts.displayEta]
            .filter(Boolean)
            .join(' • ')}
        </TokenText>
      </Pressable>
      {message ? (
        <View
          style={[
            styles.strip,
            {paddingBottom: bottomSpace, backgroundColor: colors['surface/elevated-m']},
          ]}>
          <BadgeIcon type="pro" style={styles.badge} />
          <TokenText
            type={typography.bodyS.medium}
            isCentred
            numberOfLines={1}
            style={styles.message}>
            {message}
          </TokenText>
          <ChevronForward size={semanticSize.icon.s} arabic={isArabic} />
        </View>
      ) : (
        <View style={[styles.space, {height: bottomSpace}]} />
      )}
    </View>
  );
}

/**
 * The dock lies over the products, so `box-none` lets touches beside its children through to them,
 * and `none` does the same for the empty view. `start` and `end` in place of left and right follow
 * the reading direction.
 */
const styles = StyleSheet.create({
  dock: {position: 'absolute', start: 0, end: 0, bottom: 0, gap: 8, pointerEvents: 'box-none'},
  struck: {textDecorationLine: 'line-through', opacity: 0.7},
  strip: {
    ...shadowM,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: semanticSpacing.layout.m,
    borderTopStartRadius: semanticCornerRadius.container.l,
    borderTopEndRadius: semanticCornerRadius.container.l,
  },
  badge: {alignSelf: 'center'},
  message: {flex: 1, paddingVertical: 12},
  space: {pointerEvents: 'none'},
});
