import {Animated, StyleSheet, View} from 'react-native';

import {useColors} from '../../theme/useColors';
import {semanticCornerRadius} from '../../tokens/radius';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {alignTo, sidePaddings, startSide} from '../base/sides';
import {RatingRow} from './parts/CardFacts';
import {CardPrice} from './parts/CardPrice';
import {cartControlProps, type ReviewedCardProps} from './parts/cardProps';
import {CartControl} from './parts/CartControl';
import {DiscountPill} from './parts/DiscountPill';
import {CARD_GEO, containedRoot} from './parts/geometry';
import {CoverDots, ProductCardCover} from './parts/ProductCardCover';
import {ProductCaption, ProductName} from './parts/ProductTexts';
import {TextBlock} from './parts/TextBlock';
import {useCardPress} from './parts/useCardPress';

/** The food card of lists: the texts beside the cover, price and cart control below them. */
export function FoodRow(card: ReviewedCardProps & {caption?: string}) {
  const colors = useColors();
  const {name, caption, pageCount = 0, page, contained = false, arabic = false, style} = card;
  const {scale, press} = useCardPress(name, card.onPress);
  const fadeColor = colors['surface/base'];
  const sides = (left: number, right: number) =>
    arabic ? sidePaddings(right, left) : sidePaddings(left, right);

  return (
    <Animated.View
      style={[
        styles.root,
        contained
          ? containedRoot(colors, 'horizontal', arabic)
          : sides(semanticSpacing.layout.xs, semanticSpacing.layout.s),
        {transform: [{scale}]},
        style,
      ]}>
      <ProductCardCover
        image={card.image}
        radius={semanticCornerRadius.component['2xl']}
        press={press}
        controls={<DiscountPill card={card} position="topEnd" />}
        dots={pageCount > 1 && <CoverDots inside count={pageCount} page={page} arabic={arabic} />}
        style={styles.cover}
      />
      <View style={styles.content}>
        <TextBlock
          press={press}
          style={[
            styles.texts,
            {alignItems: alignTo(startSide(arabic))},
            contained && sides(0, semanticSpacing.component.xs),
          ]}>
          <RatingRow card={card} ratingType="percentage" />
          <ProductName
            name={name}
            size="s"
            arabic={arabic}
            fadeColor={fadeColor}
            style={styles.stretched}
          />
          {caption && (
            <ProductCaption
              caption={caption}
              arabic={arabic}
              fadeColor={fadeColor}
              style={styles.stretched}
            />
          )}
        </TextBlock>
        <View style={styles.priceRow}>
          <CardPrice card={card} size="m" layout="stacked" style={styles.price} />
          <View style={styles.cart}>
            {/* By name, so that a reused list row does not inherit an open stepper. */}
            <CartControl key={name} {...cartControlProps(card)} type="default" />
          </View>
        </View>
      </View>
    </Animated.View>
  );
}

const {component, section} = semanticSpacing;

const styles = StyleSheet.create({
  root: {flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: component.s},
  cover: {
    alignSelf: 'auto',
    width: CARD_GEO.horizontalCover,
    height: CARD_GEO.horizontalCover,
    flexShrink: 0,
  },
  content: {flex: 1, height: CARD_GEO.horizontalContent},
  texts: {position: 'absolute', top: 0, start: 0, end: 0, gap: component['2xs']},
  stretched: {alignSelf: 'stretch'},
  priceRow: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: component['3xs'],
    paddingTop: section['2xs'],
    pointerEvents: 'box-none',
  },
  price: {flex: 1, pointerEvents: 'none'},
  cart: {width: 100, flexShrink: 1, minWidth: semanticSize.component.m},
});
