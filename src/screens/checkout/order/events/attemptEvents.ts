import {ATTRIBUTION_TOKENS as TOKENS} from '@/constants/attributionTokens';
import {Means} from '@/payment/types';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {CheckoutOrder} from '@/store/orderPlacing/checkoutOrder';

import {checkoutTypeOf, type OrderFacts} from './orderFacts';

/** Only the checkout of baskets tells that it is about to place. */
export function logPlacingOrder(facts: OrderFacts) {
  if (facts.source === 'baskets') {
    AnalyticService.recordEvent('Placing Order', TOKENS.placingOrder, {
      ...facts.schedule,
      ...facts.cartProps,
      checkout_type: checkoutTypeOf(facts),
      selected_vendors_count: facts.baskets.length,
      selected_value_total: facts.sub_total,
    });
  }
}

const SELECTED: Partial<Record<Means, string>> = {
  [Means.NEW_CARD]: 'Add New Card',
  [Means.DEBIT_CARD]: 'Debit Card',
};

export function logChosenMeans({baskets: [first]}: CheckoutOrder, means: Means) {
  if (SELECTED[means]) {
    AnalyticService.recordEvent('Payment method select', null, {
      'Screen Name': 'Place Order',
      Type: SELECTED[means],
      'Vendor Name': first?.vendorName ?? '',
      'Vendor ID': first?.vendorId ?? '',
    });
  }
}

/** Of refused place requests, only those of a cart's charity order are counted. */
export function logRefusedOrder(facts: OrderFacts, message?: string) {
  if (facts.source === 'cart' && facts.isCharityOrder) {
    AnalyticService.recordEvent('Payment Failed', TOKENS.paymentFailed, {
      charity_payment_failed: true,
      platform_id: facts.platformId,
      vendor_id: facts.vendorId,
      order_total: facts.sub_total,
      currency: facts.currency,
      error_message: message || 'unknown_error',
      ...facts.charity,
      payment_status: 'failed',
      ...facts.utmParams,
    });
  }
}

export function logFailedPage(facts: OrderFacts) {
  AnalyticService.recordEvent('Payment Failed', TOKENS.paymentFailed, {
    ...facts.utmParams,
    ...(facts.isCharityOrder && {
      charity_payment_failed: true,
      charity_entry_source: facts.charity.charity_entry_source,
      platform_id: facts.platformId,
      vendor_id: facts.vendorId,
    }),
  });
}
