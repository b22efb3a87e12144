/*
 * Passes the price fields of a product card on to the price component, so that cards choose only
 * size, layout and style.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Price, type PriceSize} from '../../price/Price';
import type {ProductCardProps} from './cardProps';

type Props = {
  card: ProductCardProps;
  size: PriceSize;
  layout?: 'inline' | 'stacked';
  style?: StyleProp<ViewStyle>;
};

/**
 * A given style replaces the default instead of adding to it, so it must stretch the price itself
 * if that is wanted.
 */
export function CardPrice({card, size, layout, style = styles.stretched}: Props) {
  return (
    <Price
      amount={card.price}
      oldAmount={card.oldPrice}
      currency={card.currency}
      size={size}
      layout={layout}
      arabic={card.arabic}
      style={style}
    />
  );
}

const styles = StyleSheet.create({stretched: {alignSelf: 'stretch'}});
