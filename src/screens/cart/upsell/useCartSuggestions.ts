import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {CartProduct} from '@/records/cart';
import type {Product} from '@/records/product';
import {suggestedOn} from '@/records/routes/productDetails';
import {vendorSummaryOf} from '@/shop/openProduct';
import type {ProductVendor} from '@/shop/productParams';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getProductSuggestions} from '@/store/productDetails/productDetailsRequests';

import {useCartExposures, useSuggestionOPsettings, useUpSaleOPsettings} from './experiments';

export type Suggested = {
  /** Absent while no list has come. */
  products?: Product[];
  vendor?: ProductVendor;
};

/**
 * More products of the cart's vendor, for the list under the lines and for the upsell sheet. They are
 * asked for once: cards must not change places under a finger that adds one.
 */
export function useCartSuggestions(lines: readonly CartProduct[]): Suggested {
  const dispatch = useAppDispatch();
  const [first] = lines;
  const details = useAppSelector(state => selectVendorDetailsOf(state, first?.vendor_id));
  const [list, sheet] = [useSuggestionOPsettings(), useUpSaleOPsettings()];
  const isOn = list.isEnabled || sheet.isEnabled;
  // What has come stays when its flag is switched off: the sheet may be open.
  const [isWanted, setWanted] = useState(isOn);
  if (isOn && !isWanted) {
    setWanted(true);
  }
  useCartExposures();

  async function load(signal: AbortSignal) {
    if (!first || !isWanted) {
      return undefined;
    }
    const {vendor_id, platform_id} = first;
    const product_id = [...new Set(lines.map(({id}) => id))];
    const body = {page: 1, product_id, vendor_id, platform_id};
    const reply = await dispatch(getProductSuggestions(body, {signal})).unwrap();
    // With both ids, the cards count what the carts hold of a product.
    return suggestedOn(reply.data ?? reply)
      .map(one => ({
        ...one,
        vendor_id: one.vendor_id ?? vendor_id,
        platform_id: one.platform_id ?? platform_id,
      }))
      .filter(one => one.vendor_id === vendor_id && !product_id.includes(one.id));
  }
  const {reply: products} = useLoad(load, [first?.vendor_id, isWanted]);
  return {products, vendor: first && {...vendorSummaryOf(first), ...details}};
}
