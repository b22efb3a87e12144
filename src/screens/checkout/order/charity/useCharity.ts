import {useEffect, useLayoutEffect, useRef} from 'react';

import type {CharityOffer} from '@/records/verify';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useOpenProduct} from '@/shop/openProduct';
import {addToCartCharity, resetCharityItems} from '@/store/cart/cartSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectOrderPlacing} from '@/store/orderPlacing/orderPlacingSlice';
import {hasOptions} from '@/utils/productFacts';

type Offered = CharityOffer['products'][number];

const SCREEN = {'Screen Name': 'Place Order'};
const ADDED = 'charity_upsell_product_added';

/** Donations beside an order. They last only while they are offered and the order stays as it is. */
export function useCharity(isOnCashOnDelivery: boolean, isTakeAway: boolean) {
  const dispatch = useAppDispatch();
  const openProduct = useOpenProduct();
  const offer = useAppSelector(state => selectOrderPlacing(state).charity);
  const lines = useAppSelector(state => state.cart.charity.Products);
  const utmParams = useAppSelector(state => state.services.utmParams);
  const seen = useRef(lines);
  const shown = isOnCashOnDelivery ? null : offer;
  const isShown = shown !== null;

  useLayoutEffect(() => {
    dispatch(resetCharityItems());
    return () => void dispatch(resetCharityItems());
  }, [dispatch, isShown, isTakeAway]);

  useEffect(() => {
    if (shown) {
      AnalyticService.recordEvent('charity_upsell_section_viewed', null, {
        ...SCREEN,
        title: shown.title,
        offered_products_count: shown.products.length,
      });
    }
  }, [shown]);

  useEffect(() => {
    for (const line of lines.filter(({id}) => !seen.current.some(old => old.id === id))) {
      AnalyticService.recordEvent(ADDED, null, {
        ...SCREEN,
        product_id: line.id,
        product_name: line.name_english,
        price: line.product_price,
        vendor_id: line.vendor_id,
        has_options: hasOptions(line),
      });
    }
    seen.current = lines;
  }, [lines]);

  const open = (product: Offered) => openProduct(product, {isCharityItem: true});

  function add(product: Offered) {
    if (hasOptions(product)) {
      open(product);
      return;
    }
    dispatch(addToCartCharity({item: product, quantity: 1}));
    AnalyticService.recordEvent(ADDED, null, {
      ...SCREEN,
      stage: 'checkout_upsell',
      product_id: product.id,
      product_name: product.name_english,
      price: product.price,
      quantity: 1,
      vendor_id: product.vendor_id,
      platform_id: product.platform_id,
      added_via: 'inline_add_button',
      ...utmParams,
    });
  }

  return {offer: shown, lines, add, open};
}
