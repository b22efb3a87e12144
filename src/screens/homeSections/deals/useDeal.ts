import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import {useOpenDeal} from '@/screens/deals/shared/useOpenDeal';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {useUnifiedProductQuantity} from '@/shop/cart/useUnifiedCart';
import {useOpenProduct} from '@/shop/openProduct';
import {useAppDispatch} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {isStockExhausted, needsChoice, offerLimit} from '@/utils/productFacts';

const recordClick = ({vendor_id, platform_id, promotion_type, promotion_type_id}: Product) =>
  AnalyticService.recordEvent('home_click', null, {
    click_source: 'deals',
    ui_block: 'products',
    target_type: 'store',
    target_id: vendor_id ?? platform_id ?? null,
    promotion_type,
    promotion_type_id,
  });

const recordRemoval = (deal: Product) =>
  AnalyticService.recordEvent('Remove Item from Cart', null, {
    'Vendor Name': deal.vendor_name ?? '',
    'Vendor ID': deal.vendor_id ?? '',
    Name: deal.name_english,
    'Product id': deal.product_id,
    Price: deal.product_price ?? '',
    Quantity: '1',
  });

/** The count of a deal in either cart, and the presses of its card. */
export function useDeal(deal: Product) {
  const {vendor_id, platform_id} = deal;
  const openDeal = useOpenDeal('Landing');
  const dispatch = useAppDispatch();
  const openProduct = useOpenProduct();
  const {addOne} = useAddToCart();
  const line = useUnifiedProductQuantity(deal.id, vendor_id, platform_id);
  const count = line.quantity;

  function enterVertical() {
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
  }

  function openProductDetail() {
    openDeal(deal);
    recordClick(deal);
  }

  function add() {
    enterVertical();
    if (isStockExhausted(deal, count)) {
      haptic('impactMedium');
    } else if (needsChoice(deal) || (deal.has_options === undefined && count === 0)) {
      // A deal need not tell whether it has options: its page knows, and adds the first unit.
      haptic('impactMedium');
      openProduct(deal);
    } else if (count > 0) {
      line.increase(offerLimit(deal));
    } else {
      haptic('impactMedium');
      void addOne(deal, null, 'Landing');
    }
  }

  function lower() {
    if (count > 1) {
      enterVertical();
      line.decrease();
    } else {
      line.remove();
      recordRemoval(deal);
    }
  }

  return {count, openProductDetail, add, lower};
}
