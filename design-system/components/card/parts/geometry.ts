/*
 * Gathers the measures that product cards share and the functions that turn them into positions
 * and paddings. Anchors are absolute offsets inside a cover, with start and end resolved from the
 * arabic flag.
 */
import {StyleSheet, type ViewStyle} from 'react-native';

import type {ColorTable} from '../../../tokens/colors';
import {semanticCornerRadius} from '../../../tokens/radius';
import {semanticSize} from '../../../tokens/size';
import {semanticSpacing} from '../../../tokens/spacing';
import {endSide, offsetFrom, sidePaddings, startSide} from '../../base/sides';

const {component} = semanticSpacing;

/**
 * The portrait ratio is height over width, while a cover takes width over height, so it has to be
 * inverted there: 4/3 becomes 3/4, and a cover 178 wide is about 237 high.
 */
export const CARD_GEO = {
  widthVertical: 178,
  minWidthVertical: 140,
  widthSmall: 117,
  widthMicro: 88,
  microCover: 88,
  horizontalCover: semanticSize.image['2xl'],
  horizontalContent: 136,
  /** Height over width. */
  portraitRatio: 4 / 3,
  cartInset: component['2xs'],
  badgeInset: component.xs,
  favoriteInset: component['2xs'],
  favorite: 40,
  dotsDrop: 2,
  dotsHeight: semanticSize.component['4xs'],
} as const;

/** Where a discount pill sits on a cover. */
export function badgePillAnchor(position: 'bottomStart' | 'topEnd', arabic: boolean): ViewStyle {
  const inset = CARD_GEO.badgeInset;
  return position === 'bottomStart'
    ? {position: 'absolute', bottom: inset, ...offsetFrom(startSide(arabic), inset)}
    : {position: 'absolute', top: inset, ...offsetFrom(endSide(arabic), inset)};
}

export function favoriteAnchor(arabic: boolean): ViewStyle {
  // The same corner as a discount pill at topEnd, so a cover can hold only one of them there.
  const inset = CARD_GEO.favoriteInset;
  return {position: 'absolute', top: inset, ...offsetFrom(endSide(arabic), inset)};
}

/** A card on a plate of its own. */
export function containedRoot(
  colors: ColorTable,
  layout: 'vertical' | 'horizontal',
  arabic: boolean,
): ViewStyle {
  // The same colour the product names fade into, so a cut name also blends in on a plate.
  const plate = {
    backgroundColor: colors['surface/base'],
    borderRadius: semanticCornerRadius.component['2,5xl'],
    paddingTop: component['2xs'],
  };
  // Both sides are equal here, so this layout needs no mirroring.
  if (layout === 'vertical') {
    return {...plate, paddingBottom: component.xs, paddingHorizontal: component['2xs']};
  }
  // The two side paddings differ and trade places for Arabic.
  const sides = arabic
    ? sidePaddings(component.xs, component['2xs'])
    : sidePaddings(component['2xs'], component.xs);
  return {...plate, paddingBottom: component['2xs'], ...sides};
}

/**
 * The cart anchor sets both start and end, which gives the control a width to grow into: the cover
 * less two insets. Touches beside the control pass through to the cover.
 */
export const styles = StyleSheet.create({
  shrinkable: {flexShrink: 1, minWidth: 0},
  /** Spans the cover; the cart control inside keeps to its end side. */
  cartAnchor: {
    position: 'absolute',
    start: CARD_GEO.cartInset,
    end: CARD_GEO.cartInset,
    bottom: CARD_GEO.cartInset,
    pointerEvents: 'box-none',
  },
});
