import {NavigationRouteContext} from '@react-navigation/native';
import {memo, useContext} from 'react';
import type {StyleProp} from 'react-native';

import type {ListPadding} from '@/components/list/types';
import type {Product} from '@/records/product';
import type {Vendor} from '@/records/vendor';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {ProductImageValidation} from '@/utils/pictures';
import {wp} from '@/utils/sizing';
import {withVendor} from '@/utils/withVendor';

import {ProductRail} from './ProductRail';
import {SeeAllTile} from './SeeAllTile';
import {useVendorSeeAll} from './useVendorSeeAll';

const MOST_PRODUCTS = 9;
const TILE = wp(135);

type Props = {
  item: Vendor;
  /** Opens a product, with or without options. */
  callDetails: (product: Product) => void;
  /** In place of opening the vendor. */
  onSeeAllPress?: () => void;
  contentContainerStyle?: StyleProp<ListPadding>;
};

/** The first products of a vendor, below his card. */
export const HorizontalProductsList = memo(function HorizontalProductsList(props: Props) {
  const {item: vendor, callDetails, onSeeAllPress, contentContainerStyle} = props;
  const {products = []} = vendor;
  const params: {its_from_landing_page?: boolean} | undefined =
    useContext(NavigationRouteContext)?.params;
  const {addOne} = useAddToCart();
  const navigateVendorSeeAll = useVendorSeeAll();

  const cartValidationFunc = (product: Product) =>
    addOne(product, vendor, 'Product List', {
      event: {
        'Vendor Location': product.location ?? '',
        'Product id': product.id,
        category_id: product.category_id,
      },
      sendToFirebase: true,
    });
  const seeAll = onSeeAllPress ?? (() => navigateVendorSeeAll(vendor));

  return (
    <ProductRail
      name={vendor.name_english ?? ''}
      products={withVendor(products.slice(0, MOST_PRODUCTS), vendor)}
      actions={{cartValidationFunc, callDetails}}
      size={TILE}
      hideVendorName
      its_from_landing_page={params?.its_from_landing_page}
      ProductImageValidation={ProductImageValidation}
      contentContainerStyle={contentContainerStyle}
      last={products.length > MOST_PRODUCTS ? <SeeAllTile height={TILE} onPress={seeAll} /> : null}
    />
  );
});
