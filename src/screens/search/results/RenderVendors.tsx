import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {SearchResultItem} from '@/records/search';
import {useVendorProductActions} from '@/screens/search/useProductActions';
import {ProductRail} from '@/shop/products/ProductRail';
import {SeeAllTile} from '@/shop/products/SeeAllTile';
import {InfoTag, InfoTagSize} from '@/shop/tags/InfoTag';
import {ProductImageValidation} from '@/utils/pictures';
import {wp} from '@/utils/sizing';
import {withVendor} from '@/utils/withVendor';

import {namesVendor, type ResultActions} from './useResultActions';
import {VendorItemFive} from './VendorItemFive';

const LANE_LENGTH = 10;
const TILE = wp(96);

type Props = {item: SearchResultItem; isGlobal: boolean; actions: ResultActions};

/** A vendor above the lane of his matching products, or a sponsored lane. */
export const RenderVendors = memo(function RenderVendors({item, isGlobal, actions}: Props) {
  const text = useText();
  const productActions = useVendorProductActions();
  const {products, is_swimline, treasureId, name_english = ''} = item;
  const hasSeeAll = !is_swimline && products.length >= LANE_LENGTH;
  const lane = products.length > 0 && (
    <ProductRail
      // A recycled row must not keep the scroll position of the vendor before.
      key={item.id ?? item.title}
      name={name_english}
      products={withVendor(
        products.slice(0, hasSeeAll ? LANE_LENGTH - 1 : LANE_LENGTH),
        // A sponsored lane mixes vendors.
        is_swimline ? {} : item,
      ).map(product => ({treasureId, ...product}))}
      actions={productActions}
      size={TILE}
      gap={wp(10)}
      showVendorDetails={is_swimline}
      its_from_landing_page={isGlobal}
      ProductImageValidation={ProductImageValidation}
      last={hasSeeAll ? <SeeAllTile height={TILE} onPress={() => actions.seeAll(item)} /> : null}
    />
  );

  if (is_swimline || !namesVendor(item)) {
    return (
      <View style={styles.card}>
        <View style={styles.heading}>
          <InfoTag
            title={text('AD_TAG', 'Ad')}
            Size={InfoTagSize.SM}
            backgroundColor={colors.ListItemBG}
            textColor={colors.TextUnselected}
          />
          <CustomText type="H5" line={1} accessibilityRole="header" style={styles.title}>
            {item.title}
          </CustomText>
        </View>
        {lane}
      </View>
    );
  }
  return (
    // Screen readers and keys reach the vendor by the header: a button cannot hold other buttons.
    <Pressable
      accessible={false}
      tabIndex={-1}
      testID={`${name_english}_button`}
      onPress={() => actions.handleVendorClicked(item)}
      style={styles.card}>
      <VendorItemFive
        RowItem={item}
        openVendorDetails={actions.handleVendorClicked}
        favouriteAction={actions.favouriteAction}
      />
      {lane}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: {gap: wp(12), paddingVertical: wp(16), borderRadius: wp(24), backgroundColor: colors.white},
  heading: {flexDirection: 'row', alignItems: 'center', gap: wp(8), paddingHorizontal: wp(16)},
  title: {flexShrink: 1},
});
