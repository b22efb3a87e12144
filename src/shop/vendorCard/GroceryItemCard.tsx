import {memo} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import type {Vendor} from '@/records/vendor';
import {wp} from '@/utils/sizing';

import {GroceryInfo} from './GroceryInfo';
import {ClassicLogo, GroceryItemPicture} from './GroceryItemPicture';
import {Heart} from './marks';
import {type CardPlace, opensForTakeAway, useVendorPress} from './useVendorPress';

type Props = CardPlace & {
  /** The heart of the new design; without it there is none. */
  favouriteAction?: (vendor: Vendor) => void;
  /** In place of opening the vendor: the favourites page warns of a closed one first. */
  handleFavourite?: (vendor: Vendor) => void;
  style?: StyleProp<ViewStyle>;
};

/** The list view of a vendor: a picture, and his details beside it. */
export const GroceryItemCard = memo(function GroceryItemCard({
  favouriteAction,
  handleFavourite,
  style,
  ...place
}: Props) {
  const {item, v2 = false, isHorizontal = false} = place;
  const {pressRow} = useVendorPress();
  if (!item.name_english) {
    return null;
  }
  const onHeart = v2 ? favouriteAction : undefined;
  return (
    <View style={style}>
      <Pressable
        accessibilityRole="button"
        onPress={() => (handleFavourite ? handleFavourite(item) : pressRow(place))}
        style={({pressed}) => [styles.row, pressed && styles.pressed]}>
        {v2 ? <GroceryItemPicture item={item} /> : <ClassicLogo item={item} />}
        <GroceryInfo
          item={item}
          isHalf={isHorizontal}
          v2={v2}
          fromTakeAway={opensForTakeAway(place)}
          hasHeart={onHeart !== undefined}
        />
      </Pressable>
      {onHeart && <Heart item={item} onPress={onHeart} style={styles.heart} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingHorizontal: wp(12),
    paddingVertical: wp(8),
  },
  pressed: {opacity: 0.85},
  heart: {top: wp(4), end: wp(8)},
});
