import {ATTRIBUTION_TOKENS as TOKENS} from '@/constants/attributionTokens';
import {deviceInfo} from '@/device/deviceInfo';
import type {PlaceReply} from '@/records/routes/placeOrder';
import {logFirstCheckout} from '@/screens/checkout/shared/firstCheckout';
import AnalyticService from '@/services/analytics/AnalyticService';
import {ProductTotalPrice} from '@/utils/price/productTotalPrice';

import {logCompleteCheckout} from './completeCheckout';
import {checkoutTypeOf, type OrderFacts} from './orderFacts';

export type Placed = Pick<PlaceReply, 'order_id' | 'isFirstOrder' | 'firstOrderPlatform'>;

function noteInProfile({vendorName, vendorId, promoCode}: OrderFacts) {
  const now = new Date();
  AnalyticService.profileSet({
    'Last vendor purchased': vendorName,
    'Last purchased date': now,
    'Last purchased date unix': now.getTime(),
    'Last vendor id purchased': vendorId ?? '',
    'Promo code': promoCode,
  });
}

function resultOf(facts: OrderFacts) {
  const {baskets, cartLines} = facts;
  const sources = baskets.flatMap(
    ({vendorId}) => AnalyticService.getCoffeeDiscoverySource(vendorId) ?? [],
  );
  return {
    ...facts.cartProps,
    checkout_type: checkoutTypeOf(facts),
    vendor_order_result: 'success',
    order_items_count: cartLines.length,
    order_vendor_count: baskets.length,
    selected_value_total: facts.sub_total,
    unavailable_vendors_count: 0,
    is_free_drink_redemption: cartLines.some(line => line.is_redeemed_by_stamps),
    ...(sources.length > 0 && {coffee_discovery_source: sources.join(',')}),
  };
}

function charityOf(facts: OrderFacts, placed: Placed) {
  const now = new Date().toISOString();
  return {
    charity_order_context: true,
    charity_order_id: placed.order_id,
    charity_order_total: facts.sub_total,
    charity_order_total_paid: facts.total_to_be_paid,
    charity_currency: facts.currency,
    charity_order_date_iso: now,
    charity_order_date: now.slice(0, 10),
    charity_platform_id: facts.platformId,
    charity_vendor_id: facts.vendorId,
    charity_vendor_name: facts.vendorName,
    charity_items_count: facts.cartLines.length,
    charity_is_first_order: placed.isFirstOrder,
    ...facts.charity,
    charity_products_total: facts.donatedValue,
    charity_payment_status: 'success',
    ...(facts.charity.has_charity_addon && {charity_addon_attached_order_total: facts.sub_total}),
  };
}

function logOrderOfCart(facts: OrderFacts, placed: Placed) {
  const {vendorName, vendorId, platformName, sub_total, ai_assistant_used} = facts;
  const {isFirstOrder, firstOrderPlatform = 0} = placed;
  const vendor = {'Vendor name': vendorName, 'Vendor id': vendorId};
  const shop = {...vendor, 'Platform Name': platformName, 'vendor Cuisine': facts.cuisine};
  AnalyticService.recordCharged(
    {...shop, 'Order/Cart Value': sub_total},
    facts.cartLines.map(line => ({
      'Product id': line.id,
      'Product Name': line.name_english,
      Quantity: line.quantity,
      'Product price': ProductTotalPrice({...line, Quantity: line.quantity, Product: line}),
      ...vendor,
    })),
  );
  const order = {
    ...shop,
    'Cart Value': sub_total,
    is_first_order: isFirstOrder,
    first_order_platform: firstOrderPlatform || false,
    ...facts.utmParams,
    ...facts.schedule,
    ai_assistant_used,
  };
  AnalyticService.recordEvent('Order Placed', TOKENS.orderPlaced, {
    ...order,
    ...resultOf(facts),
    order_type: facts.isTakeaway ? 'takeaway' : 'delivery',
    ...(facts.isCharityOrder && charityOf(facts, placed)),
  });
  if (isFirstOrder || firstOrderPlatform) {
    AnalyticService.recordEvent(`first_order_placed_${deviceInfo.systemName}`, null, order);
  }
  AnalyticService.recordEvent('order_completed', null, {
    first_click_source: AnalyticService.first_click_source,
    first_click_target_id: AnalyticService.first_click_target_id,
    first_click_target_vertical: AnalyticService.first_click_target_vertical,
    first_click_promo_id: AnalyticService.first_click_promo_id,
    ai_assistant_used,
    ...facts.donations,
  });
  AnalyticService.logPurchase({
    product: platformName,
    price: String(sub_total),
    currency: facts.currency,
    quantity: 1,
    properties: {
      vendor_name: vendorName,
      vendor_id: String(vendorId ?? ''),
      is_first_order: String(isFirstOrder),
    },
  });
  if (isFirstOrder) {
    AnalyticService.recordEvent('Placed First Order', TOKENS.placedFirstOrder);
  }
  if (firstOrderPlatform) {
    logFirstCheckout(facts.platformId);
  } else {
    logCompleteCheckout(facts);
  }
}

function logOrderOfBaskets(facts: OrderFacts, placed: Placed) {
  AnalyticService.recordEvent('Order Placed', TOKENS.orderPlaced, {
    'Vendor name': facts.baskets.map(({vendorName}) => vendorName).join(','),
    'Vendor id': facts.baskets.map(({vendorId}) => vendorId).join(','),
    'Cart Value': facts.sub_total,
    'vendor Cuisine': facts.cuisine,
    ...facts.utmParams,
    ...facts.schedule,
    ...resultOf(facts),
  });
  if (placed.isFirstOrder) {
    logFirstCheckout(placed.firstOrderPlatform);
  } else {
    logCompleteCheckout(facts);
  }
}

export function logPlaceOrderEvent(facts: OrderFacts, placed: Placed) {
  noteInProfile(facts);
  (facts.source === 'cart' ? logOrderOfCart : logOrderOfBaskets)(facts, placed);
}
