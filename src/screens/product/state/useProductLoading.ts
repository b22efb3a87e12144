import type {Dispatch} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {ProductDetails} from '@/records/productDetails';
import {useProductParams} from '@/screens/product/useProductParams';
import type {ProductItem} from '@/shop/productParams';
import {useAppDispatch} from '@/store/hooks';
import {getProductDetailsAction} from '@/store/productDetails/productDetailsRequests';
import {fillInitialOptions, markExtras, selectionsOf} from '@/utils/price/options';
import {hasOptions, productId} from '@/utils/productFacts';

import type {DetailsAction} from './detailsState';

/** The reply's lists with the choices of a cart line; without one, with the first choices. */
function filledLists({options, addons, removes}: ProductDetails, line: ProductItem = {}) {
  const selectedAddons = selectionsOf(line.adonsList ?? []);
  const selectedRemoves = selectionsOf(line.removeList ?? []);
  return {
    options: fillInitialOptions(options, line.optionList),
    addons: markExtras(addons, selectedAddons),
    removes: markExtras(removes, selectedRemoves),
  };
}

/** Whether the page has to wait for the details: a notice knows no price, and a reel no options. */
export const lacksDetails = (item: ProductItem) =>
  hasOptions(item) || item.has_options === undefined || item.product_price === undefined;

/** Loads the page's product into its state. */
export function useProductLoading(send: Dispatch<DetailsAction>) {
  const dispatch = useAppDispatch();
  const {item, vendor, isFromCart} = useProductParams();
  const request = {
    vendor_id: vendor?.id ?? item.vendor_id,
    product_id: productId(item),
    treasureId: null,
  };

  async function fetchProductOptions(signal: AbortSignal) {
    send({type: 'TOGGLE_OPTION_LOADING', payload: {isOptionLoading: lacksDetails(item)}});
    const outcome = await dispatch(getProductDetailsAction(request, {signal}));
    if (signal.aborted) {
      return;
    }
    send({type: 'TOGGLE_OPTION_LOADING', payload: {isOptionLoading: false}});
    if (!getProductDetailsAction.fulfilled.match(outcome)) {
      console.warn('Loading the product failed:', outcome.error.message);
      return;
    }
    const [found] = outcome.payload.Product;
    send({type: 'SET_GONE', payload: {isGone: !found}});
    const pay_later_widget = outcome.payload.pay_later_widget ?? found?.pay_later_widget;
    if (!found) {
      if (pay_later_widget) {
        send({type: 'SET_PRODUCT_DETAILS', payload: {...item, pay_later_widget}});
      }
      return;
    }
    const {options: _options, addons: _addons, removes: _removes, ...product} = found;
    send({type: 'SET_PRODUCT_DETAILS', payload: {...product, pay_later_widget}});
    if (hasOptions({has_options: item.has_options ?? found.has_options})) {
      send({type: 'SET_OPTIONS', payload: filledLists(found, isFromCart ? item : undefined)});
    }
  }

  return useLoad(fetchProductOptions, [request, item.has_options]);
}
