import {basketsVerify, similarProducts} from '@/records/routes/baskets';
import type {OrderVerifyResponse, VerifiedOrder} from '@/records/verify';
import type {UnifiedBasket} from '@/store/cart/unifiedCart';
import {createRouteAction} from '@/store/createRequestAction';
import {updateBasketEta} from '@/store/multiCart/multiCartSlice';
import type {AppDispatch} from '@/store/store';

import {isRidirBasket, mergeStarsVendors} from './createVerifyPayload';
import {etaLabelOf, readVerify} from './verify';

export const BasketsVerifyAction = createRouteAction('orderPlacing/basketsVerify', basketsVerify);

export const getSimilarProducts = createRouteAction('multiCart/similarProducts', similarProducts);

/** Gives each basket that was sent the delivery time of its order; Ridir baskets share one. */
export const writeDeliveryTimes =
  (
    reply: OrderVerifyResponse,
    sent: readonly UnifiedBasket[],
    labelOf: (result: VerifiedOrder) => string | undefined = etaLabelOf,
  ) =>
  (dispatch: AppDispatch) => {
    const merged = mergeStarsVendors(sent);
    readVerify(reply).results.forEach((result, index) => {
      const order = merged[index];
      const eta_label = labelOf(result);
      if (order && eta_label) {
        for (const {basketId} of isRidirBasket(order) ? sent.filter(isRidirBasket) : [order]) {
          dispatch(updateBasketEta({basket_id: basketId, eta_label}));
        }
      }
    });
  };
