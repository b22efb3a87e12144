import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {OverlayFastImage} from '@/components/images/OverlayFastImage';
import {Picture} from '@/components/Picture';
import {PlatformType} from '@/constants/enumerations';
import {BG_DEFAULT, WHITE} from '@/constants/palette';
import type {Vendor} from '@/records/vendor';
import {InfoTagV2} from '@/shop/tags/InfoTagV2';
import {wp} from '@/utils/sizing';

import {AdBadge, PrimeBadge, StateVeil} from './marks';

export const COVER_WIDTH = {list: wp(343), rail: wp(260), narrow: wp(128)};

type Props = {
  item: Vendor;
  isHorizontal?: boolean;
  /** The narrow card of a rail: only the first tag has room. */
  isNarrow?: boolean;
  showAdBadgeOnImage?: boolean;
};

/** A vendor's cover with all that lies on it. */
export const RestaurantItemCardImage = memo(function RestaurantItemCardImage({
  item,
  isHorizontal = false,
  isNarrow = false,
  showAdBadgeOnImage = true,
}: Props) {
  const width = COVER_WIDTH[isNarrow ? 'narrow' : isHorizontal ? 'rail' : 'list'];
  const overlayWidth = width - wp(isNarrow ? 10 : 16);
  const isPrime = item.platform_id === PlatformType.PRIME;
  return (
    <View style={[styles.cover, isHorizontal && styles.inRail]}>
      <OverlayFastImage uri={item.image} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <StateVeil item={item} />
      {(isPrime || item.tags.length > 0) && (
        <View style={[styles.overlay, isNarrow && styles.nearEdge, {width: overlayWidth}]}>
          {isPrime && !isNarrow && <PrimeBadge />}
          <InfoTagV2
            tagConfigs={item.tags}
            width={overlayWidth}
            RenderProductsInsidePlatform={isNarrow}
          />
        </View>
      )}
      {isPrime && isNarrow && <PrimeBadge isSmall />}
      {item.is_promoted === 1 && showAdBadgeOnImage && <AdBadge maxWidth={width - 14} />}
      {isHorizontal && item.restaurant_icon ? (
        <Picture source={item.restaurant_icon} style={styles.logo} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  cover: {height: wp(171), borderRadius: 20, overflow: 'hidden', backgroundColor: BG_DEFAULT},
  inRail: {height: wp(140)},
  overlay: {position: 'absolute', top: wp(12), start: wp(12)},
  // A tag needs nearly all of a narrow cover.
  nearEdge: {top: wp(8), start: wp(7)},
  logo: {
    position: 'absolute',
    bottom: wp(8),
    start: wp(8),
    width: wp(40),
    height: wp(40),
    borderRadius: 12,
    backgroundColor: WHITE,
  },
});
