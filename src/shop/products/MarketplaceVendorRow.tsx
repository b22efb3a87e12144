import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {WHITE} from '@/constants/palette';
import type {Vendor} from '@/records/vendor';
import {RestaurantItemCard} from '@/shop/vendorCard/RestaurantItemCard';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {HorizontalProductsList} from './HorizontalProductsList';
import {useMarketplaceProductActions} from './productActions';

/** A vendor's card, with a rail of his products if he brings any. */
export const MarketplaceVendorRow = memo(function MarketplaceVendorRow({vendor}: {vendor: Vendor}) {
  const v2 = useAppSelector(state => state.splash.vendorCardV2DesignEnabled);
  const {callDetails} = useMarketplaceProductActions();
  const hasProducts = Boolean(vendor.products?.length);
  return (
    <View style={styles.row}>
      <RestaurantItemCard
        item={vendor}
        screenName="Landing"
        isOdz={false}
        v2={v2}
        style={styles.card}
      />
      {hasProducts && <HorizontalProductsList item={vendor} callDetails={callDetails} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {gap: wp(4), marginBottom: 4, paddingVertical: wp(16), backgroundColor: WHITE},
  card: {marginHorizontal: wp(16)},
});
