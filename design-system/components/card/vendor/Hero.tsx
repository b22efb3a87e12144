import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {useColors} from '../../../theme/useColors';
import {Photo} from '../../base/Photo';
import type {CardPress} from '../parts/useCardPress';
import {CardHeart} from './CardHeart';
import {ClosedOverlay} from './ClosedOverlay';
import {HeroCarousel} from './HeroCarousel';
import {ThumbnailStrip} from './ThumbnailStrip';
import type {VendorCardCarouselItem, VendorCardProps} from './vendorCardProps';

type Props = {
  card: VendorCardProps;
  press?: CardPress;
  height: number;
  radius: number;
  /** Takes the photograph's place. */
  pages?: readonly VendorCardCarouselItem[];
  thumbnails?: boolean;
  heart?: boolean;
  /** Marks on the photograph; the veil of a closed vendor covers them too. */
  marks?: ReactNode;
};

/** The large photograph of a vendor, or several. */
export function Hero({
  card,
  press,
  height,
  radius,
  pages = [],
  thumbnails = false,
  heart = false,
  marks,
}: Props) {
  const colors = useColors();
  const fill = [StyleSheet.absoluteFill, {borderRadius: radius}];
  const photos = thumbnails ? (card.thumbnails ?? []) : [];
  return (
    <View style={[styles.hero, {height}]}>
      <View style={[fill, styles.clip, {backgroundColor: colors['surface/secondary']}]}>
        {pages.length > 0 ? (
          <HeroCarousel items={pages} height={height} press={press} arabic={card.arabic} />
        ) : (
          <>
            {card.image !== undefined && (
              <Photo source={card.image} style={StyleSheet.absoluteFill} />
            )}
            {press && <Pressable {...press} style={StyleSheet.absoluteFill} />}
          </>
        )}
        {photos.length > 0 && <ThumbnailStrip photos={photos} press={press} />}
      </View>
      {marks}
      <ClosedOverlay card={card} radius={radius} />
      {heart && <CardHeart onPhoto card={card} />}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: {alignSelf: 'stretch'},
  clip: {overflow: 'hidden'},
});
