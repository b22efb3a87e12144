import type {Choices} from '@/records/productDetails';
import {useProductDetailsContext} from '@/screens/product/state/productDetailsContext';
import {saveRecentStickerName} from '@/screens/product/sticker/recentStickerNames';
import {useProductParams} from '@/screens/product/useProductParams';
import {useTamweenCart} from '@/screens/tamween/shared/useTamweenCart';
import AnalyticService from '@/services/analytics/AnalyticService';
import {addRequest} from '@/shop/cart/addRequest';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {addToCartCharity} from '@/store/cart/cartSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';

import type {ProductInfo} from './useProductInfo';

/**
 * Gives the function that hands the page's line to its receiver; a product without options has no
 * `choices`. It goes on after the page has closed: the customer may yet be asked to clear a cart.
 */
export function useProductAdd(info: ProductInfo) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {addToCartWithCheck} = useAddToCart();
  const {handleAddToCart} = useTamweenCart();
  const {variables, isCharityItem, onRedeemSelection} = useProductParams();
  const {comments, custom_sticker} = useProductDetailsContext().state;
  const {product, vendor, vendorId, quantity} = info;

  const recordAdd = () =>
    AnalyticService.recordEvent('Add Item to Cart', null, {
      'Screen Name': 'Product Popup',
      'Vendor Name': vendor.name_english,
      'Vendor ID': vendorId,
      'Vendor Location': vendor.location,
      Name: product.name_english,
      'Product id': product.id,
      category_id: product.category_id,
      Price: product.product_price,
      Quantity: quantity,
      ...(product.algo_type && {algorithm_type: product.algo_type}),
      ...readState().services.utmParams,
    });

  return async function addLine(choices?: Choices) {
    if (info.productId === undefined) {
      return;
    }
    const item = {
      ...product,
      id: info.productId,
      vendor_id: vendorId,
      platform_id: info.platformId,
      use_stock_system: info.useStockSystem,
    };
    const request = addRequest(item, vendor, {
      ...choices,
      quantity,
      comments,
      custom_sticker,
      fromItem: info.isFromCart,
      RowIndex: variables?.RowIndex ?? (choices && 0),
      is_redeemed_by_stamps: product.is_redeemed_by_stamps,
    });

    if (isCharityItem) {
      dispatch(addToCartCharity({...choices, item: request.item, quantity}));
      return;
    }
    if (info.isTamween) {
      handleAddToCart({...request.item, id: item.id, ...choices}, quantity, info.isFromCart)();
      recordAdd();
      return;
    }
    if (choices && onRedeemSelection) {
      onRedeemSelection({...choices, item: request.item});
    } else if (!(await addToCartWithCheck(request))) {
      return;
    }
    recordAdd();
    await saveRecentStickerName(custom_sticker.display_name);
  };
}
