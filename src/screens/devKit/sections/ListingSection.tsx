import {Sideways} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadStates';
import {PlatformType} from '@/constants/enumerations';
import {useLoad} from '@/hooks/useLoad';
import type {Product} from '@/records/product';
import type {Vendor} from '@/records/vendor';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {useOpenProduct} from '@/shop/openProduct';
import {RenderProductsInsidePlatform} from '@/shop/productTile/RenderProductsInsidePlatform';
import {Badge} from '@/shop/tags/Badge';
import {BrandPillBadge} from '@/shop/tags/BrandPillBadge';
import {InfoTag, InfoTagRound, InfoTagSize} from '@/shop/tags/InfoTag';
import {InfoTagV2} from '@/shop/tags/InfoTagV2';
import {useVendorFavourite} from '@/shop/useVendorFavourite';
import {GroceryItemCard} from '@/shop/vendorCard/GroceryItemCard';
import {RestaurantItemCard} from '@/shop/vendorCard/RestaurantItemCard';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {loadListing} from '@/store/listing/listingSteps';
import {platformSelectSortAndDefaultFilters} from '@/store/listing/platformFilterSlice';
import {isDefaultVendors, isSwimline} from '@/store/listing/sections';
import {wp} from '@/utils/sizing';

const TAGS = [
  {type: 'discount', text: '20% off', bg_color: '#C0182B'},
  {type: 'pro_discount', text: 'Pro', bg_color: '#EFEAFD'},
  {type: 'treasure', text: 'Treasure', bg_color: '#2A0069', text_color: 'white'},
  {type: 'vendor_stamp', text: 'Stamp', bg_color: '#F1DFCF'},
  {type: 'stamps', text: 'Stamps', bg_color: '#F1DFCF'},
];

function Tiles({products}: {products: Product[]}) {
  const {addOne} = useAddToCart();
  const openProduct = useOpenProduct();
  return (
    <Sideways contentContainerStyle={styles.rail}>
      {products.map(product => (
        <RenderProductsInsidePlatform
          key={product.id}
          RowItem={product}
          showVendorDetails
          cartValidation={item => addOne(item, null, 'Kit')}
          callDetails={item => openProduct(item)}
          openProductDetails={openProduct}
        />
      ))}
    </Sideways>
  );
}

/** The cards of listings, with the first vendors of the back end. */
export function ListingSection() {
  const dispatch = useAppDispatch();
  const favouriteAction = useVendorFavourite();
  const {values, controls} = useControls({
    v2: true,
    showTreasureLoginModal: false,
    vertical: oneOf('RESTAURANT', 'PRIME', 'COFFEE', 'GROCERY'),
  });
  const {vertical, ...look} = values;
  const {status, failure, retry} = useLoad(
    signal => dispatch(loadListing({name: 'general', platformId: PlatformType[vertical]}, signal)),
    vertical,
  );
  const sections = useAppSelector(platformSelectSortAndDefaultFilters);
  if (status === 'failed') {
    return <LoadFailure message={failure} onRetry={retry} />;
  }
  const entries = sections.find(isDefaultVendors)?.items ?? [];
  const vendors = entries.filter((entry): entry is Vendor => !isSwimline(entry)).slice(0, 8);
  const card = {...look, favouriteAction, screenName: 'Kit'};

  return (
    <>
      <Piece name="RestaurantItemCard" controls={controls}>
        {vendors.slice(3, 5).map(item => (
          <RestaurantItemCard key={item.id} item={item} {...card} style={styles.card} />
        ))}
      </Piece>
      <Piece name="RestaurantItemCard in a rail" isWide>
        <Sideways contentContainerStyle={styles.rail}>
          {vendors.map((vendor, index) => (
            <RestaurantItemCard
              key={vendor.id}
              item={{...vendor, horizontal_design: index % 3 === 1 ? 1 : 0}}
              isHorizontal
              isHalf
              {...card}
            />
          ))}
        </Sideways>
      </Piece>
      <Piece name="GroceryItemCard" isWide>
        {vendors.map(item => (
          <GroceryItemCard key={item.id} item={item} {...card} />
        ))}
      </Piece>
      <Piece name="RenderProductsInsidePlatform" isWide>
        <Tiles products={vendors.flatMap(({products = []}) => products)} />
      </Piece>
      <Piece name="Tags and badges">
        <InfoTagV2 tagConfigs={TAGS} multiline />
        <View style={styles.badges}>
          <Badge label="Best seller" bgColor="#C0182B" maxWidth={70} />
          <BrandPillBadge label="New" textColor="white" />
          <InfoTag title="Filled" Size={InfoTagSize.SM} Round={InfoTagRound.LG} />
          <InfoTag title="Underlined" designType={2} textColor="black" />
        </View>
      </Piece>
    </>
  );
}

const styles = StyleSheet.create({
  card: {alignSelf: 'stretch'},
  rail: {gap: wp(10), padding: wp(12)},
  badges: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
});
