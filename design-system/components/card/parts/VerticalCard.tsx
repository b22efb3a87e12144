import type {ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';

import {useColors} from '../../../theme/useColors';
import {semanticCornerRadius} from '../../../tokens/radius';
import {semanticSpacing} from '../../../tokens/spacing';
import {alignTo, startSide} from '../../base/sides';
import {cartControlProps, type ReviewedCardProps} from './cardProps';
import {CartControl} from './CartControl';
import {DiscountPill} from './DiscountPill';
import {CARD_GEO, containedRoot, styles as cardStyles} from './geometry';
import {CoverDots, ProductCardCover} from './ProductCardCover';
import {TextBlock} from './TextBlock';
import {useCardPress} from './useCardPress';

type Props = {
  card: ReviewedCardProps;
  /** The narrow card of tight grids, which has no dots. */
  small?: boolean;
  /** Width over height of the cover. */
  ratio?: number;
  fit?: 'cover' | 'contain';
  /** Laid over the cover, between the discount pill and the cart control. */
  favorite?: ReactNode;
  /** The texts below the cover. */
  children: ReactNode;
};

/** A cover with its controls, above texts that open the card too. */
export function VerticalCard({card, small = false, ratio = 1, fit, favorite, children}: Props) {
  const colors = useColors();
  const {name, pageCount = 0, page, contained, arabic = false, style} = card;
  const {scale, press} = useCardPress(name, card.onPress);
  const alignItems = alignTo(startSide(arabic));

  return (
    <Animated.View
      style={[
        small ? styles.smallRoot : styles.root,
        {alignItems, transform: [{scale}]},
        contained && containedRoot(colors, 'vertical', arabic),
        style,
      ]}>
      <ProductCardCover
        image={card.image}
        ratio={ratio}
        radius={semanticCornerRadius.component[small ? 'xl' : '2xl']}
        fit={fit}
        press={press}
        controls={
          <>
            <DiscountPill card={card} position="bottomStart" />
            {favorite}
            <View style={cardStyles.cartAnchor}>
              {/* By name, so that a reused list row does not inherit an open stepper. */}
              <CartControl key={name} {...cartControlProps(card)} size={small ? 's' : 'm'} />
            </View>
          </>
        }
        dots={
          !small && pageCount > 1 && <CoverDots count={pageCount} page={page} arabic={arabic} />
        }
      />
      <TextBlock press={press} style={[styles.texts, small && styles.smallTexts, {alignItems}]}>
        {children}
      </TextBlock>
    </Animated.View>
  );
}

const {component} = semanticSpacing;

const styles = StyleSheet.create({
  root: {
    width: CARD_GEO.widthVertical,
    minWidth: CARD_GEO.minWidthVertical,
    gap: component.xs,
  },
  smallRoot: {width: CARD_GEO.widthSmall, gap: component.xs},
  texts: {alignSelf: 'stretch', gap: component.xs, paddingHorizontal: component.xs},
  smallTexts: {gap: component['3xs'], paddingHorizontal: component['2xs']},
});
