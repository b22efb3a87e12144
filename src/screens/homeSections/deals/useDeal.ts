import {VendorDesign} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {Product} from '@/records/product';
import {useAddToCart} from '@/screens/cart/shared/useAddToCart';
import {useUnifiedProductQuantity} from '@/screens/cart/shared/useUnifiedCart';
import {useOpenProduct} from '@/screens/product/shared/openProduct';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {updateNotificationFlow} from '@/store/services/servicesSlice';
import {isStockExhausted, needsChoice, offerLimit} from '@/utils/productFacts';

function recordClick(deal: Product) {
  const {vendor_id, platform_id, DesignType, promotion_type, promotion_type_id} = deal;
  const promotion = {promotion_type, promotion_type_id};
  AnalyticService.recordEvent('Deals_Product_Click', null, {
    vendor_id,
    product_id: String(deal.product_id),
    platform_id,
    DesignType,
    ...promotion,
    vendor_name: deal.vendor_name,
    screen: 'Landing',
  });
  AnalyticService.recordEvent('home_click', null, {
    click_source: 'deals',
    ui_block: 'products',
    target_type: 'store',
    target_id: vendor_id ?? platform_id ?? null,
    ...promotion,
  });
}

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
  const {vendor_id, platform_id, DesignType, infinite_scroll_disabled = false} = deal;
  const go = useGo();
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

  /** Opens the vendor's page, which goes on to the product. */
  function openProductDetail() {
    if (vendor_id === undefined) {
      return;
    }
    const ofVendor = {vendor_id, platform_id, infinite_scroll_disabled};
    dispatch(
      updateNotificationFlow({
        GoToProductDetails: true,
        fromDeals: true,
        Details: {...ofVendor, product_id: String(deal.product_id), DesignType},
      }),
    );
    enterVertical();
    recordClick(deal);
    go('Common', 'VendorDetails', {
      ...ofVendor,
      DesignType: DesignType || VendorDesign.MENU,
      category_id: deal.category_id,
      fromDeals: true,
      item: deal,
    });
  }

  function add() {
    enterVertical();
    if (isStockExhausted(deal, count)) {
      haptic('impactMedium');
    } else if (needsChoice(deal)) {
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
