import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import {useAppDispatch, useReadState} from '@/store/hooks';

import {addRequest} from './cart/addRequest';
import {recordAddedItem} from './cart/recordAddedItem';
import {useAddToCart} from './cart/useAddToCart';
import {useOpenProduct} from './openProduct';
import {isProVendor, type PageVendor, usePageVendor} from './useVendorOf';

function requestFor(product: Product, vendor: PageVendor) {
  const request = addRequest(product, vendor);
  return {
    ...request,
    item: {
      ...request.item,
      DesignType: product.DesignType ?? vendor.DesignType,
      use_stock_system: product.use_stock_system ?? vendor.use_stock_system,
    },
    vendorInfo: {
      ...request.vendorInfo,
      id: request.item.vendor_id,
      platform_id: request.item.platform_id,
      // A closed vendor's products may wait in the cart.
      is_open: true,
      is_pro_vendor: isProVendor(vendor),
      multi_basket: product.multi_basket ?? 0,
    },
  };
}

/** What a tap on a menu's card and on its plus do, for the route's vendor or the one given. */
export function useVendorProductListActions(given?: PageVendor) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const ofRoute = usePageVendor();
  const vendor = given ?? ofRoute;
  const openProduct = useOpenProduct();
  const {addToCartWithCheck} = useAddToCart();

  function handleOpenProductDetails(product?: Product) {
    if (!product) {
      return haptic('impactLight');
    }
    const event = {
      'Vendor name': vendor.vendor_name,
      'Product id': product.id,
      'Catergory ID': product.category_id ?? '',
      'Product name': product.name_english,
      ...readState().services.utmParams,
    };
    openProduct(
      {...product, multi_basket: vendor.multi_basket ?? product.multi_basket},
      {vendor, event},
    );
  }

  /** False when the customer keeps a cart that is in the way. */
  async function handleOnIncrement(product?: Product): Promise<boolean> {
    if (!product) {
      return false;
    }
    haptic('impactLight');
    const isAdded = await addToCartWithCheck(requestFor(product, vendor));
    if (isAdded) {
      dispatch(
        recordAddedItem({
          'Screen Name': 'Cart',
          'Vendor Name': product.vendor_name ?? '',
          'Vendor ID': product.vendor_id ?? '',
          Name: product.name_english,
          Price: product.product_price ?? '',
          Quantity: 1,
        }),
      );
    }
    return isAdded;
  }

  return {handleOpenProductDetails, handleOnIncrement};
}
