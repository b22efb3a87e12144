/*
 * Draws a product as a small square cover with a cart control and a price below. One press hook
 * serves both the cover and the price, so either opens the card and the whole card scales. Other
 * details, such as vendor, tag and discount, are not drawn, and the name serves as the
 * accessibility label.
 */
import {Animated, StyleSheet, View} from 'react-native';

import {semanticCornerRadius} from '../../../tokens/radius';
import {semanticSpacing} from '../../../tokens/spacing';
import {alignTo, startSide} from '../../base/sides';
import {CardPrice} from './CardPrice';
import {cartControlProps, type ProductCardProps} from './cardProps';
import {CartControl} from './CartControl';
import {CARD_GEO, styles as cardStyles} from './geometry';
import {ProductCardCover} from './ProductCardCover';
import {TextBlock} from './TextBlock';
import {useCardPress} from './useCardPress';

/** The smallest form of every product card: cover, cart control and price. */
export function MicroCard(card: ProductCardProps) {
  // Without an onPress there is no press object, and both the cover and the price become plain
  // views.
  const {scale, press} = useCardPress(card.name, card.onPress);
  // Used on the root and again on the price block, because the block stretches and has to align
  // its own contents.
  const alignItems = alignTo(startSide(card.arabic ?? false));
  return (
    <Animated.View style={[styles.root, {alignItems, transform: [{scale}]}, card.style]}>
      <ProductCardCover
        image={card.image}
        height={CARD_GEO.microCover}
        radius={semanticCornerRadius.component['2xl']}
        press={press}
        controls={
          <View style={cardStyles.cartAnchor}>
            <CartControl key={card.name} {...cartControlProps(card)} size="s" />
          </View>
        }
      />
      <TextBlock press={press} style={[styles.price, {alignItems}]}>
        <CardPrice card={card} size="s" />
      </TextBlock>
    </Animated.View>
  );
}

/**
 * The root is 88 wide and the cover 88 high, so the cover is square unless the caller's style
 * changes the width.
 */
const styles = StyleSheet.create({
  root: {width: CARD_GEO.widthMicro, gap: semanticSpacing.component['2xs']},
  // Any more, and a price of four digits would be cut.
  price: {alignSelf: 'stretch', paddingHorizontal: semanticSpacing.component['2xs']},
});
