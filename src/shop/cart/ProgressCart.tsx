import {semanticSpacing} from '@brevant/design-system';
import {BottomTabBarHeightContext} from '@react-navigation/bottom-tabs';
import {useContext} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {hp, wp} from '@/utils/sizing';

import type {CartButtonOptions} from './cartButton/buttonState';
import {PageEnd} from './cartButton/PageEnd';
import {CartCampeignProgress} from './progress/CartCampeignProgress';
import {ChallengeCartProgress} from './progress/ChallengeCartProgress';
import {STRIP_COLOUR} from './progress/stripParts';
import {useStrips} from './progress/useStrips';
import {ProgressCartCTAButton} from './ProgressCartCTAButton';
import {useProgressCartCTA} from './useProgressCartCTA';

type Props = Omit<CartButtonOptions, 'fromHome'> & {
  onPress?: () => void;
  isPrime?: boolean;
  /** Lies over the page as it does on a vendor's, though there is no vendor. */
  overlay?: boolean;
};

const PANEL_PADDING = semanticSpacing.section.xs;

/** The cart button of listings and vendor pages, with the strips under it. Make it the page's last child. */
export function ProgressCart({onPress, isPrime = false, overlay = false, ...options}: Props) {
  const {VendorDetails: vendor, fromPlatform, isSearch} = options;
  const tabBarHeight = useContext(BottomTabBarHeightContext) ?? 0;
  const {bottom} = useSafeAreaInsets();
  const cta = useProgressCartCTA(options);
  const {hasChallenge, hasDraw, campaign} = useStrips(vendor);
  if (!cta.showCart) {
    return null;
  }

  const {crossVerticalCTA: cross} = cta;
  const button = (marginBottom: number) => (
    <ProgressCartCTAButton
      {...cta}
      floating
      basketCount={cross?.mode === 'multi' ? cross.count : undefined}
      marginBottom={marginBottom}
      onPress={onPress ?? (cross ? cta.handleCrossVerticalPressed : cta.handleProgressCartPressed)}
    />
  );
  const edge = Math.max(bottom, hp(8));
  const isOverlay = Boolean(vendor?.id) || overlay;
  if (!isOverlay && (tabBarHeight > 0 || fromPlatform || isSearch)) {
    const lift = fromPlatform ? hp(50) : isSearch ? edge : 0;
    return (
      <View style={[styles.block, styles.over, {paddingBottom: tabBarHeight + hp(8) + lift}]}>
        <PageEnd />
        {button(0)}
      </View>
    );
  }

  const hasPanel = !fromPlatform && (hasChallenge || hasDraw);
  return (
    <View style={[styles.block, isOverlay && styles.over]}>
      {isOverlay && <PageEnd />}
      {button(hasPanel ? hp(8) : edge)}
      {hasPanel && (
        <View
          style={[styles.panel, !hasDraw && styles.round, {paddingBottom: bottom + PANEL_PADDING}]}>
          {hasChallenge && <ChallengeCartProgress isPrime={isPrime} />}
          {hasDraw && (
            <CartCampeignProgress campaign_cart={campaign} displayTotal={cta.displayTotal} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {pointerEvents: 'box-none'},
  over: {position: 'absolute', start: 0, end: 0, bottom: 0, zIndex: 10},
  panel: {
    gap: hp(8),
    paddingTop: PANEL_PADDING,
    paddingHorizontal: wp(16),
    backgroundColor: STRIP_COLOUR,
  },
  round: {borderTopStartRadius: 16, borderTopEndRadius: 16},
});
