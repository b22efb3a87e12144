import type {Product} from '@/records/product';
import type {Vendor} from '@/records/vendor';
import {ApiClient} from '@/services/api/ApiClient';
import {createRequestAction} from '@/store/createRequestAction';

export type FavouriteList = {favourites?: Vendor[]; products?: Product[]};

type Market = {country_code: number; currency_code: string; language_id?: number};
export type ListRequest = Market & {start: number; end: number; platform_id: number};
type Change = Partial<Market> & {platform_id: number; status?: 0 | 1};
type Changed = {id: number};

export const getFavouritesAction = createRequestAction<FavouriteList, ListRequest>(
  'favourites',
  async request => (await ApiClient.post('customer/favourites/get', request)).data,
);

export const updateFavoiritesOfVendorAction = createRequestAction<
  Changed,
  Change & {vendor_id: number}
>('favourites/update_vendor', async payload => {
  const {data} = await ApiClient.post('customer/favourites/update', payload);
  return {id: payload.vendor_id, ...data};
});

export const updateFavoiritesOfProductAction = createRequestAction<
  Changed,
  Change & {product_id: number}
>('favourites/update_product', async payload => {
  const {data} = await ApiClient.post('customer/favourites/update/product', payload);
  return {id: payload.product_id, ...data};
});
