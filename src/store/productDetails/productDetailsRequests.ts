import {customStickersConfig, type Greetings} from '@/records/routes/configs';
import {productGet, productSuggestions} from '@/records/routes/productDetails';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction} from '@/store/createRequestAction';

export const getProductDetailsAction = createRouteAction('vendor/productDetails', productGet);

export const getProductSuggestions = createRouteAction(
  'productDetails/suggestions',
  productSuggestions,
);

export const getCustomStickersConfigAction = createRequestAction(
  'vendor/customStickersConfig',
  async (_: void, {signal}): Promise<Greetings> =>
    (await ask(customStickersConfig, {c: 'custom_stickers'}, {signal})).data,
);
