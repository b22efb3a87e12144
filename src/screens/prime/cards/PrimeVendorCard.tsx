import {memo} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {Picture} from '@/components/Picture';
import type {Vendor} from '@/records/vendor';
import {usePrimeTheme} from '@/screens/prime/usePrimeTheme';
import {ChefList} from '@/screens/vendorPage/shared/ChefList';
import {hp} from '@/utils/sizing';

import {ProductListInsideCard} from './ProductListInsideCard';
import {VendorLines} from './VendorLines';

type Props = {vendor: Vendor; onPress: (vendor: Vendor) => void};

const PICTURE = {height: hp(228), borderRadius: hp(24)};

/** A restaurant of the prime list. Its dishes and chefs are buttons beside the card's own. */
export const PrimeVendorCard = memo(function PrimeVendorCard({vendor, onPress}: Props) {
  const {products, chefs} = vendor;
  return (
    <View style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={() => onPress(vendor)}>
        <Picture source={vendor.image} style={styles.picture} />
        <VendorLines
          vendor={vendor}
          hasStar={Boolean(vendor.rate)}
          line={vendor.slogan_tag_english}
        />
      </TouchableOpacity>
      {products?.length ? (
        <View style={styles.overPicture}>
          <ProductListInsideCard vendor={vendor} products={products} />
        </View>
      ) : null}
      {chefs?.length ? <ChefList chefs={chefs} isSmall /> : null}
    </View>
  );
});

export function PrimeVendorCardSkelton() {
  const {card} = usePrimeTheme();
  return (
    <View style={styles.card}>
      <Bone width="100%" height={PICTURE.height} radius={PICTURE.borderRadius} color={card} />
      <Bone width="40%" height={hp(24)} color={card} />
      <Bone width="75%" height={hp(16)} color={card} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {gap: hp(12)},
  picture: {...PICTURE, backgroundColor: '#0f0f0f'},
  overPicture: {
    ...PICTURE,
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
});
