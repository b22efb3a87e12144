import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import type {EventProperties} from '@/services/analytics/eventProperties';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {type OpenProductOptions, useOpenProduct} from '@/shop/openProduct';
import {getItemQuantity, getItemQuantityq} from '@/shop/productTile/quantities';
import {useReadState} from '@/store/hooks';
import type {PictureSize} from '@/utils/pictures';

/** How a list adds and opens its products. */
export type ProductActions = {
  cartValidationFunc: (product: Product) => Promise<unknown>;
  callDetails: (product: Product) => void;
};

/** The same, under the names that `RenderProductsInsidePlatform` takes. */
export const tileActions = ({cartValidationFunc, callDetails}: ProductActions) => ({
  cartValidation: cartValidationFunc,
  callDetails,
  openProductDetails: callDetails,
});

export const productKey = (product: Product) => `product-${product.product_id}`;

/** Where the vendor is, for "Add Item to Cart". */
export const placeOf = (product: Product) => ({
  'Vendor Location': product.location_name ?? '',
  Zone_name: product.zone_name ?? '',
});

/**
 * Of a section that mixes vendors. Its events carry `extras`; `pictures` are the sizes that it shows. Product
 * pages open with `options`.
 */
export function useSectionProductActions(
  screenName: string,
  pictures: PictureSize[],
  extras?: EventProperties,
  options?: OpenProductOptions,
): ProductActions {
  const {addOne} = useAddToCart();
  const openProduct = useOpenProduct();
  const readState = useReadState();
  return {
    cartValidationFunc(product) {
      haptic('impactLight');
      return addOne(product, null, screenName, {
        event: {'Product id': product.product_id, ...extras},
        sendToFirebase: true,
      });
    },
    callDetails(product) {
      const {cart, services} = readState();
      openProduct(product, {
        ...options,
        quantity: getItemQuantityq(cart.items, product.product_id, product.vendor_id),
        rememberWith: pictures,
        event: {
          'Vendor name': product.vendor_name ?? '',
          'Product id': product.id,
          'Catergory ID': product.category_id ?? '',
          'Product name': product.name_english,
          ...extras,
          ...services.utmParams,
        },
      });
    },
  };
}

export function useMarketplaceProductActions(screenName = 'Marketplace'): ProductActions {
  const {addOne} = useAddToCart();
  const openProduct = useOpenProduct();
  const readState = useReadState();
  return {
    cartValidationFunc(product) {
      haptic('impactLight');
      return addOne(product, null, screenName, {event: placeOf(product), sendToFirebase: false});
    },
    callDetails: product =>
      openProduct(product, {
        quantity: getItemQuantity(readState().cart.items, product.id),
        variables: {zone_name: '', cpc_id: null},
      }),
  };
}
