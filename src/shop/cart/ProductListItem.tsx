import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import AnalyticService from '@/services/analytics/AnalyticService';
import {Counter} from '@/shop/productCard/Counter';
import {ProductCardWithCounter} from '@/shop/productCard/ProductCardWithCounter';
import {useAppDispatch} from '@/store/hooks';
import {isAtOfferLimit, isSoldOut, isStockExhausted, needsChoice} from '@/utils/productFacts';
import {wp} from '@/utils/sizing';

import type {KnownVendor} from './addRequest';
import {recordAddedItem} from './recordAddedItem';
import {useAddToCart} from './useAddToCart';
import {useUnifiedProductQuantity} from './useUnifiedCart';

const SCREEN_NAME = 'Product List';

/** What a product tells of its vendor. */
export const sellerOf = (product: Product): KnownVendor => ({
  id: product.vendor_id,
  platform_id: product.platform_id,
  name_english: product.vendor_name,
  vendor_name: product.vendor_name,
  logo: product.vendor_logo,
  DesignType: product.DesignType,
  use_stock_system: product.use_stock_system,
  multi_basket: product.multi_basket,
});

type Props = {
  RowItem: Product;
  /** Without it, what the product itself tells. */
  VendorDetails?: KnownVendor;
  /** Opens the product; it gets the units in the cart too. */
  callDetails: (product: Product, quantity: number) => void;
  /** With an action the cell has a heart, and names the product's vendor. */
  favourite?: boolean;
  favouriteAction?: (product: Product) => void;
};

/** A cell of a grid whose products may be of any vendor: similar products, favourites. */
export const ProductListItem = memo(function ProductListItem(props: Props) {
  const {RowItem: product, VendorDetails: vendor = sellerOf(product), favouriteAction} = props;
  const dispatch = useAppDispatch();
  const text = useText();
  const {addOne} = useAddToCart();
  const {quantity, increase, decrease, remove} = useUnifiedProductQuantity(
    product.id,
    vendor.id,
    vendor.platform_id,
  );
  const stocked = {...product, use_stock_system: vendor.use_stock_system};
  const open = () => props.callDetails(product, quantity);

  const told = {
    'Vendor Name': vendor.name_english,
    'Vendor ID': vendor.id,
    Name: product.name_english,
    'Product id': product.id,
    category_id: product.category_id,
    Price: product.product_price,
    Quantity: 1,
  };
  const withLocation = {...told, 'Vendor Location': vendor.location};

  const counter = (
    <Counter
      key={product.id}
      useDefaultTheme
      name={product.name_english}
      quantity={quantity}
      hasOptions={needsChoice(product)}
      isSoldOut={isSoldOut(stocked)}
      onPress={open}
      onAddToCart={() => {
        haptic('impactLight');
        void addOne(product, vendor, SCREEN_NAME, {event: withLocation, sendToFirebase: true});
      }}
      increase={() => {
        if (isStockExhausted(stocked, quantity)) {
          haptic('impactMedium');
          return;
        }
        increase(product.per_customer_limit);
        if (!isAtOfferLimit(quantity, product.per_customer_limit)) {
          dispatch(
            recordAddedItem({'Screen Name': SCREEN_NAME, ...withLocation}, {sendToFirebase: true}),
          );
        }
      }}
      decrease={() => {
        decrease();
        AnalyticService.recordEvent('Remove Item from Cart', null, told);
      }}
      remove={() => {
        remove();
        AnalyticService.recordEvent('Remove Item from Cart', null, withLocation);
      }}
    />
  );
  return (
    <View style={favouriteAction && styles.tile}>
      <ProductCardWithCounter
        useDefaultTheme
        item={stocked}
        columns={favouriteAction ? 2 : 3}
        showVendorDetails={Boolean(favouriteAction)}
        onPress={open}
        CustomCounter={counter}
      />
      {favouriteAction && (
        <CircleButtonV2
          variant="default"
          size="small"
          iconName={props.favourite ? 'heart-fill' : 'heart-line'}
          iconColor={colors.favourite}
          accessibilityLabel={`${props.favourite ? text('remove_favourite', 'Remove') : text('favourites', 'Favourites')} ${product.name_english}`}
          onPress={() => favouriteAction(product)}
          style={styles.heart}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  tile: {padding: wp(8), borderRadius: wp(22), backgroundColor: colors.white},
  heart: {position: 'absolute', top: wp(14), end: wp(14)},
});
