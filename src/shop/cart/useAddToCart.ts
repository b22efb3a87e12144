import type {AddToCartRequest} from '@/records/cart';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';
import {checkSeller, clearCartsFor, handToCart} from '@/store/cart/adding';
import {selectProductQuantity} from '@/store/cart/productLines';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {CROSS_VERTICAL_BASKET_FLAG} from '@/store/multiCart/cartModes';
import {isCrossVerticalExposurePoint} from '@/store/multiCart/conflict';
import type {RootState} from '@/store/store';

import {type AddDetails, type AddedProduct, addRequest, type KnownVendor} from './addRequest';
import {recordAddedItem} from './recordAddedItem';
import {useClearCart} from './useClearCart';
import {useOfferLimitAlert} from './useOfferLimitAlert';

type AddOneDetails = AddDetails & {
  /** Laid over the event's usual properties; false records no event. */
  event?: EventProperties | false;
  sendToFirebase?: boolean;
};

function trackExposure(state: RootState, {item}: AddToCartRequest) {
  const variant = AnalyticService.getVariantValue(CROSS_VERTICAL_BASKET_FLAG);
  if (
    (variant === 'test' || variant === 'control') &&
    isCrossVerticalExposurePoint(state, item.vendor_id, item.platform_id, item.multi_basket)
  ) {
    AnalyticService.trackExposure(CROSS_VERTICAL_BASKET_FLAG);
  }
}

/** The one door into the carts. It draws nothing again when they change. */
export function useAddToCart() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const askToClear = useClearCart();
  const {hasReachedOfferLimit} = useOfferLimitAlert();

  const addToCart = (request: AddToCartRequest) => dispatch(handToCart(request));

  /** False when the customer keeps a cart that is in the way; true also for an add that waits in the basket-limit sheet. */
  const addToCartWithCheck = async (request: AddToCartRequest) => {
    const compatibility = dispatch(checkSeller(request.item));
    trackExposure(readState(), request);
    if (!compatibility.canAdd) {
      if (!(await askToClear(compatibility))) {
        return false;
      }
      dispatch(clearCartsFor(request.item));
    }
    addToCart(request);
    return true;
  };

  /** The plus of a card: one unit of a product without options, within its offer limit, with the event. */
  const addOne = async (
    product: AddedProduct,
    vendor: KnownVendor | null | undefined,
    screenName: string,
    {event, sendToFirebase, ...more}: AddOneDetails = {},
  ) => {
    const request = addRequest(product, vendor, more);
    const {item} = request;
    const key = {productId: item.id, vendorId: item.vendor_id, platformId: item.platform_id};
    if (hasReachedOfferLimit(selectProductQuantity(readState(), key), item.per_customer_limit)) {
      return false;
    }
    const isAdded = await addToCartWithCheck(request);
    if (isAdded && event !== false) {
      const usual = {
        'Screen Name': screenName,
        'Vendor Name': item.vendor_name ?? '',
        'Vendor ID': item.vendor_id,
        Name: item.name_english,
        Price: item.product_price ?? '',
        Quantity: request.quantity,
      };
      dispatch(recordAddedItem({...usual, ...event}, {sendToFirebase}));
    }
    return isAdded;
  };

  return {addToCartWithCheck, addToCart, addOne};
}

export default useAddToCart;
