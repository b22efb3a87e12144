/*
 * Loads similar products page by page and keeps them in one state object. Setting `loading` is
 * what asks for a page: `wanted` follows from it, and the effect sends the request when `wanted`
 * changes. The reply adds its products and clears `loading`, which rests the effect until
 * `loadMore`.
 */
import {useEffect, useEffectEvent, useState} from 'react';

import type {Product} from '@/records/product';
import type {ReplyOf} from '@/records/route';
import type {similarProducts} from '@/records/routes/baskets';
import {useAppDispatch} from '@/store/hooks';
import {getSimilarProducts} from '@/store/orderPlacing/basketRequests';

export type ComparedProduct = {id?: number; vendor_id?: number; platform_id?: number};

/**
 * `of` is the id the pages belong to, and `page` is the last one received, 0 before the first.
 */
type Pages = {
  of?: number;
  suggestions: Product[];
  page: number;
  hasMore: boolean;
  loading: boolean;
};

/**
 * Without both ids no request is sent, and the state starts as finished, not loading.
 */
const canAsk = (product?: ComparedProduct) => Boolean(product?.id && product.vendor_id);

const firstPage = (product?: ComparedProduct): Pages => ({
  of: product?.id,
  suggestions: [],
  page: 0,
  hasMore: canAsk(product),
  loading: canAsk(product),
});

/** The suggestions for a product, page by page. Another product starts anew, and cancels what is under way. */
export function useSuggestionPages(product?: ComparedProduct) {
  const dispatch = useAppDispatch();
  const [pages, setPages] = useState(() => firstPage(product));
  // Set during render, so React starts over before the former product's suggestions appear under
  // the new one.
  if (pages.of !== product?.id) {
    setPages(firstPage(product));
  }
  // Page 2 held and `loading` set gives 3. A failed request leaves `page` at 2, so the next
  // `loadMore` asks for 3 again.
  const wanted = pages.loading ? pages.page + 1 : undefined;

  const {id: product_id = 0, vendor_id, platform_id} = product ?? {};

  const append = useEffectEvent((page: number, reply: ReplyOf<typeof similarProducts>) => {
    // A suggestion without its own vendor or platform takes those of the compared product, as it
    // is later opened with them.
    const found = reply.products.map(one => ({
      ...one,
      product_img: one.product_img || one.product_img_v2,
      vendor_id: one.vendor_id ?? vendor_id,
      platform_id: one.platform_id ?? platform_id,
    }));
    // Pages may overlap: with 1, 2, 3 held, a reply of 3, 4 adds only 4.
    setPages(({of, suggestions}) => ({
      of,
      suggestions: [
        ...suggestions,
        ...found.filter(one => !suggestions.some(({id}) => id === one.id)),
      ],
      page,
      hasMore: reply.has_more,
      loading: false,
    }));
  });
  useEffect(() => {
    const request = new AbortController();
    const {signal} = request;
    if (wanted) {
      dispatch(getSimilarProducts({product_id, vendor_id, page: wanted, platform_id}, {signal}))
        .unwrap()
        .then(
          reply => !signal.aborted && append(wanted, reply),
          () => !signal.aborted && setPages(held => ({...held, loading: false})),
        );
    }
    // Runs on a change of product or on unmount. The `aborted` checks above then keep a late reply
    // out of the new product's pages.
    return () => request.abort();
  }, [dispatch, wanted, product_id, vendor_id, platform_id]);

  return {
    suggestions: pages.suggestions,
    loading: pages.loading,
    // Does nothing before the first page has come or after the last. A call while loading leaves
    // `wanted` as it is, so no second request goes out.
    loadMore: () =>
      setPages(held => (held.hasMore && held.page > 0 ? {...held, loading: true} : held)),
  };
}
