import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import type {KnownVendor} from '@/shop/cart/addRequest';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {useOpenProduct} from '@/shop/openProduct';
import {placeOf, type ProductActions} from '@/shop/products/productActions';
import {getItemQuantityq} from '@/shop/productTile/quantities';
import {useReadState} from '@/store/hooks';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';

function useProductFacts() {
  const readState = useReadState();
  return {
    quantityOf: ({product_id, vendor_id}: Product) =>
      getItemQuantityq(readState().cart.items, product_id, vendor_id),
    takeAwayIdOf: ({vendor_id = 0}: Product) =>
      deriveVendorTakeaway(readState(), vendor_id) ? vendor_id : null,
  };
}

/** For products that are shown under their vendor's name. Without `vendor`, each speaks for itself. */
export function useVendorProductActions(vendor?: KnownVendor): ProductActions {
  const {addOne} = useAddToCart();
  const openProduct = useOpenProduct();
  const {quantityOf, takeAwayIdOf} = useProductFacts();
  return {
    cartValidationFunc: product =>
      addOne(product, vendor, 'Product List', {
        takeAwayId: takeAwayIdOf(product),
        event: {
          'Vendor Location': product.location ?? product.location_name ?? '',
          'Product id': product.product_id,
          category_id: product.category_id ?? '',
        },
        sendToFirebase: true,
      }),
    callDetails: product => openProduct(product, {quantity: quantityOf(product)}),
  };
}

/** For results that are products alone. */
export function useProductOnlyActions(keyword: string): ProductActions {
  const {addOne} = useAddToCart();
  const openProduct = useOpenProduct();
  const {quantityOf, takeAwayIdOf} = useProductFacts();
  return {
    cartValidationFunc(product) {
      haptic('impactLight');
      return addOne(product, null, 'Search', {
        takeAwayId: takeAwayIdOf(product),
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
