import {basketItemsVerify} from '@/records/routes/cart';
import {createRouteAction} from '@/store/createRequestAction';

export const BasketItemsVerifyAction = createRouteAction(
  'orderPlacing/basketItemsVerify',
  basketItemsVerify,
);
