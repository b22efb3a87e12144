import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import {type KnownVendor, vendorOf} from '@/shop/cart/addRequest';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {useOpenProduct} from '@/shop/openProduct';
import {placeOf, type ProductActions} from '@/shop/products/productActions';
import {getItemQuantityq} from '@/shop/productTile/quantities';
import {useReadState} from '@/store/hooks';

function useQuantityOf() {
  const readState = useReadState();
  return ({product_id, vendor_id}: Product) =>
    getItemQuantityq(readState().cart.items, product_id, vendor_id);
}

/** For products that are shown under their vendor's name. Without `vendor`, each speaks for itself. */
export function useVendorProductActions(vendor?: KnownVendor): ProductActions {
  const {addOne} = useAddToCart();
  const openProduct = useOpenProduct();
  const quantityOf = useQuantityOf();
  return {
    cartValidationFunc: product =>
      addOne(product, vendor, 'Product List', {
        event: {
          'Vendor Location': product.location ?? product.location_name ?? '',
          'Product id': product.product_id,
          category_id: product.category_id ?? '',
        },
        sendToFirebase: true,
      }),
    // A result without a vendor may mix the products of several, and "See All" names only the first.
    callDetails: product =>
      openProduct(product, {quantity: quantityOf(product), vendor: vendorOf(product, vendor)}),
  };
}

/** For results that are products alone. */
export function useProductOnlyActions(keyword: string): ProductActions {
  const {addOne} = useAddToCart();
  const openProduct = useOpenProduct();
  const quantityOf = useQuantityOf();
  return {
    cartValidationFunc(product) {
      haptic('impactLight');
      return addOne(product, null, 'Search', {
        event: {'Search Keyword': keyword, ...placeOf(product)},
        sendToFirebase: false,
      });
    },
    callDetails(product) {
      const item = {...product, showVendorButton: true};
      openProduct(item, {
        quantity: quantityOf(product),
        variables: {zone_name: product.zone_name ?? '', cpc_id: null},
      });
    },
  };
}
