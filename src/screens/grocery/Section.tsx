import {StyleSheet} from 'react-native';

import {EmptyScreen} from '@/components/EmptyScreen';
import {SectionCard} from '@/components/SectionCard';
import {PlatformType} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import type {Product} from '@/records/product';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {useOpenProduct} from '@/shop/openProduct';
import {ProductRail} from '@/shop/products/ProductRail';
import {SeeAllTile} from '@/shop/products/SeeAllTile';
import {getItemQuantity} from '@/shop/productTile/quantities';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {selectGroceryVendorOf} from '@/store/grocery/grocerySlice';
import type {GroceryResult} from '@/store/groceryShoppingList/groceryShoppingListSlice';
import {useAppSelector, useReadState} from '@/store/hooks';
import {wp} from '@/utils/sizing';
import {withVendor} from '@/utils/withVendor';

const TILE = wp(108);

type Props = {title: string; results: GroceryResult['results']; isMovaroAI?: boolean};

/** What the first vendor of a search has for one name. */
export function Section({title, results: [found], isMovaroAI}: Props) {
  const go = useGo();
  const readState = useReadState();
  const openProduct = useOpenProduct();
  const {addOne} = useAddToCart();
  const placeholder = useAppSelector(
    state => state.splash.splashData.empty_placeholders?.search_grocery,
  );
  const vendor_id = found?.vendor_id ?? found?.products[0]?.vendor_id;
  // The vendor who was open last may be a restaurant.
  const vendor = useAppSelector(
    state => selectVendorDetailsOf(state, vendor_id) ?? selectGroceryVendorOf(state, vendor_id),
  );
  const platform_id = vendor?.platform_id ?? PlatformType.GROCERY;
  const products = withVendor(found?.products ?? [], {vendor_id, platform_id});
  const vendor_name = vendor?.name_english ?? products[0]?.vendor_name ?? '';

  function seeAll() {
    if (vendor_id) {
      const search = {pageTitle: title, keyword: title, fromShoppingList: true};
      go('Common', 'ProductSearch', {
        vendor_id,
        vendor_name,
        vendorDetails: {id: vendor_id, platform_id},
        ...search,
        ...(isMovaroAI && {isMovaroAI}),
      });
    }
  }

  const callDetails = (product: Product) =>
    openProduct(product, {
      vendor,
      quantity: getItemQuantity(readState().cart.items, product.id),
      variables: {name_english: vendor_name, zone_name: '', cpc_id: null},
    });

  const cartValidationFunc = (product: Product) =>
    addOne(product, vendor, 'Product List', {
      event: {
        'Vendor Location': product.location ?? product.location_name ?? '',
        'Product id': product.product_id,
        category_id: product.category_id,
      },
      sendToFirebase: true,
    });

  return (
    <SectionCard
      fullFlow
      title={title}
      titleAlign="left"
      showMore={products.length > 0}
      onSeeAllClicked={seeAll}>
      {products.length === 0 ? (
        <EmptyScreen placeholderObject={placeholder} containerStyle={styles.empty} />
      ) : (
        <ProductRail
          hideVendorName
          name={title}
          products={products}
          size={TILE}
          actions={{callDetails, cartValidationFunc}}
          last={<SeeAllTile height={TILE} onPress={seeAll} />}
        />
      )}
    </SectionCard>
  );
}

const styles = StyleSheet.create({empty: {flexGrow: 0, flexShrink: 0, flexBasis: 'auto'}});
