/*
 * Stacks the layers of a product cover: a rounded plate with photo and tint, a press area, the
 * controls and the page dots. The order decides who gets a touch: controls lie over the press
 * area, and their layer lets touches between them through to it. Only the plate clips, so dots
 * below the cover and badges over its edge stay whole.
 */
import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {ThemeProvider} from '../../../theme/ThemeProvider';
import {useColors} from '../../../theme/useColors';
import {Photo, type PhotoSource} from '../../base/Photo';
import {PaginationDots} from '../../pagination-dots/PaginationDots';
import {CARD_GEO} from './geometry';
import type {CardPress} from './useCardPress';

type Props = {
  /**
   * Without an image the plate keeps its size and shows its plain colour.
   */
  image?: PhotoSource;
  /**
   * The height comes either from this or from the ratio and the width; callers give one of the
   * two.
   */
  height?: number;
  /** Width over height. */
  ratio?: number;
  radius: number;
  fit?: 'cover' | 'contain';
  /** Badges, favourite and cart control, laid over the image. */
  controls?: ReactNode;
  dots?: ReactNode;
  /**
   * When missing, no press area is laid over the photo, but the controls still work.
   */
  press?: CardPress;
  style?: StyleProp<ViewStyle>;
};

export function ProductCardCover({
  image,
  height,
  ratio,
  radius,
  fit,
  controls,
  dots,
  press,
  style,
}: Props) {
  // Plate and tint use the constant colours, unlike texts beside the cover that use the themed
  // ones.
  const colors = useColors();
  return (
    <View style={[styles.cover, {height, aspectRatio: ratio}, style]}>
      <View
        style={[
          styles.plate,
          {borderRadius: radius, backgroundColor: colors['surface/base-constant']},
        ]}>
        {image !== undefined && <Photo source={image} fit={fit} style={StyleSheet.absoluteFill} />}
        <View style={[styles.scrim, {backgroundColor: colors['overlay/2xs-inverse-constant']}]} />
      </View>
      {press && <Pressable {...press} style={StyleSheet.absoluteFill} />}
      {controls !== undefined && <View style={styles.controls}>{controls}</View>}
      {dots}
    </View>
  );
}

type CoverDotsProps = {
  count: number;
  page?: number;
  arabic?: boolean;
  /** On the image instead of below it. */
  inside?: boolean;
};

export function CoverDots({count, page, arabic, inside = false}: CoverDotsProps) {
  // Measured from the bottom edge of the cover. With a drop of 2 and dots 4 high, for instance,
  // the value outside is -6, which leaves a gap of 2 between cover and dots. Inside, the dots sit
  // 2 above the edge.
  const bottom = inside ? CARD_GEO.dotsDrop : -(CARD_GEO.dotsDrop + CARD_GEO.dotsHeight);
  const dots = <PaginationDots size="s" count={count} page={page} arabic={arabic} />;
  return (
    <View style={[styles.dots, {bottom}]}>
      {/* On the image they are light in either scheme. */}
      {inside ? <ThemeProvider isDark>{dots}</ThemeProvider> : dots}
    </View>
  );
}

/**
 * The dots layer spans the full width to centre the dots and takes no touches, so a tap there
 * reaches what lies beneath.
 */
const styles = StyleSheet.create({
  cover: {alignSelf: 'stretch'},
  plate: {...StyleSheet.absoluteFill, overflow: 'hidden'},
  scrim: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  controls: {...StyleSheet.absoluteFill, pointerEvents: 'box-none'},
  dots: {position: 'absolute', start: 0, end: 0, alignItems: 'center', pointerEvents: 'none'},
});
