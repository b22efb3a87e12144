/*
 * Stacks the price, the vendor label if there is one, and the name, aligned to the side where
 * reading starts. The price and name stretch over the column, while the label keeps its own width.
 */
import {StyleSheet, View} from 'react-native';

import {useColors} from '../../../theme/useColors';
import {semanticSpacing} from '../../../tokens/spacing';
import {alignTo, startSide} from '../../base/sides';
import {Label} from '../../label/Label';
import type {PriceSize} from '../../price/Price';
import {CardPrice} from './CardPrice';
import type {ProductCardProps} from './cardProps';
import {ProductName} from './ProductTexts';

/** What a customer reads first: price, vendor and name. */
export function CardHeading({card, priceSize}: {card: ProductCardProps; priceSize: PriceSize}) {
  // A cut name fades into this colour, so the heading has to stand on a background of surface/base
  // or the fade shows as a patch.
  const colors = useColors();
  const {name, vendor, arabic = false} = card;
  return (
    <View style={[styles.column, {alignItems: alignTo(startSide(arabic))}]}>
      <CardPrice card={card} size={priceSize} />
      {vendor && <Label label={vendor} type="neutral" size="s" arabic={arabic} />}
      <ProductName
        name={name}
        size="s"
        arabic={arabic}
        fadeColor={colors['surface/base']}
        style={styles.stretched}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {alignSelf: 'stretch', gap: semanticSpacing.component['2xs']},
  stretched: {alignSelf: 'stretch'},
});
