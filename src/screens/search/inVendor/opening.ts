import type {CommonParams} from '@/navigation/params';
import type {Id} from '@/navigation/paramTypes';
import {type Product, product} from '@/records/product';
import {list} from '@/records/shape';
import {TOP_LISTS, type TopList} from '@/store/search/productSearchSteps';

export type ProductSearchParams = CommonParams['ProductSearch'];

/** What the page shows as long as nothing is searched. */
export type Opening =
  | {kind: 'initial'}
  | {kind: 'custom'; listId: Id}
  | {kind: 'top'; key: TopList}
  | {kind: 'given'; products: Product[]};

export function openingOf(params: ProductSearchParams, allProducts: Product[]): Opening {
  if (params.list_id) {
    return {kind: 'custom', listId: params.list_id};
  }
  const key = TOP_LISTS.find(one => one === params.buttonDetails?.key);
  if (key) {
    return {kind: 'top', key};
  }
  const products = params.fromSearch ? allProducts : (list(product).read(params.listItems) ?? []);
  return products.length > 0 ? {kind: 'given', products} : {kind: 'initial'};
}
