import {memo, useContext} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {RFastImage} from '@/components/images/RFastImage';
import {Picture} from '@/components/Picture';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {DiscountBadge} from '@/shop/tags/DiscountBadge';
import {InfoTagV2, isFloating} from '@/shop/tags/InfoTagV2';
import {useAppSelector} from '@/store/hooks';
import {productPicture} from '@/utils/pictures';
import {wp} from '@/utils/sizing';

import {FlightRegistryContext} from './flightRegistry';
import {FlyingPicture} from './FlyingPicture';
import {COUNTER_HEIGHT, TileCounter} from './TileCounter';
import {TilePrice} from './TilePrice';
import {type TileOwner, useTileActions} from './useTileActions';

type Props = TileOwner & {
  /** Of the picture; the tile is as wide. */
  width?: number;
  height?: number;
  /** The owner's repair of that address, such as `ProductImageValidation`. */
  ProductImageValidation?: (address: string) => string;
  /** Names the vendor, as the product's own `showVendorDetails` does. The next two overrule both. */
  showVendorDetails?: boolean;
  showVendor?: boolean;
  hideVendorName?: boolean;
  style?: StyleProp<ViewStyle>;
};

const USUAL_WIDTH = wp(128);
const COUNTER_INSET = wp(6);

/** A product that is added to the cart in place. Only this tile is drawn again when its count changes. */
export const RenderProductsInsidePlatform = memo(function RenderProductsInsidePlatform({
  width = USUAL_WIDTH,
  height = width,
  ProductImageValidation,
  showVendorDetails,
  showVendor = true,
  hideVendorName = false,
  style,
  ...owner
}: Props) {
  const {RowItem: item} = owner;
  const text = useText();
  const registry = useContext(FlightRegistryContext);
  const imageUrl = useAppSelector(state => state.splash.splashData.image_url);
  const {count, isGone, isAtEnd, add, plus, minus, open} = useTileActions(owner);

  const address = productPicture(item, imageUrl);
  const floatingTag = item.tags.find(isFloating);
  const namesVendor =
    (showVendorDetails || item.showVendorDetails) && showVendor && !hideVendorName;
  const source = address && (ProductImageValidation?.(address) ?? address);
  const frame = [styles.picture, {width, height}];
  const picture = <RFastImage source={source} style={[frame, isGone && styles.gone]} />;

  return (
    <View style={[{width}, style]}>
      <Pressable
        accessibilityRole="button"
        onPress={open}
        // VoiceOver would touch the middle instead, and there the counter's minus.
        onAccessibilityTap={open}
        style={styles.body}>
        {registry ? (
          <FlyingPicture
            productId={item.id}
            registry={registry}
            isInCart={count > 0}
            copy={<Picture source={source} transition={0} style={frame} />}>
            {picture}
          </FlyingPicture>
        ) : (
          picture
        )}
        {floatingTag && <DiscountBadge tag={floatingTag} />}
        <TilePrice product={item} />
        <CustomText type="P3_MEDIUM" line={2}>
          {item.name_english}
        </CustomText>
        {namesVendor && item.vendor_name ? (
          <CustomText type="P4" color={colors.secondary.text} line={1}>
            {item.vendor_name}
          </CustomText>
        ) : null}
        <InfoTagV2
          tagConfigs={item.tags.filter(tag => tag !== floatingTag)}
          RenderProductsInsidePlatform
          width={width}
        />
      </Pressable>
      <View style={[styles.corner, {top: height - COUNTER_HEIGHT - COUNTER_INSET}]}>
        {isGone && count === 0 ? (
          <View style={styles.soldOut}>
            <CustomText type="P4_BOLD" color={colors.white}>
              {text('tile_sold_out', 'Sold out')}
            </CustomText>
          </View>
        ) : (
          <TileCounter
            name={item.name_english}
            count={count}
            isAtEnd={isAtEnd}
            onAdd={add}
            onPlus={plus}
            onMinus={minus}
          />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  body: {gap: 2},
  picture: {marginBottom: wp(4), borderRadius: 16},
  gone: {opacity: 0.45},
  corner: {
    position: 'absolute',
    end: COUNTER_INSET,
    height: COUNTER_HEIGHT,
    justifyContent: 'flex-end',
  },
  soldOut: {
    paddingHorizontal: wp(8),
    paddingVertical: wp(4),
    borderRadius: wp(12),
    backgroundColor: colors.black,
  },
});
