import {type RouteProp, useIsFocused, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {ShoppingListParams} from '@/navigation/verticalParams';
import {isSameId} from '@/records/shape';
import {useShoppingListContext} from '@/screens/shoppingList/ShoppingListContext';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectInViewShoppingList, selectIsFetching} from '@/store/shoppingList/selectors';
import {
  fetchSharedShoppingList,
  fetchShoppingListById,
} from '@/store/shoppingList/shoppingListRequests';

/** Loads the route's list, the customer's own by its id or a shared one by its code. */
export function useInviewList() {
  const {params} = useRoute<RouteProp<ShoppingListParams, 'ShoppingListViewSaved'>>();
  const dispatch = useAppDispatch();
  const {setVendorId} = useShoppingListContext();
  const {reply, status, failure, retry} = useLoad(async signal => {
    const asked =
      'id' in params
        ? dispatch(fetchShoppingListById({shopping_list_id: params.id}, {signal}))
        : dispatch(fetchSharedShoppingList({enc_id: params.enc_id}, {signal}));
    return (await asked.unwrap()).data.shopping_list;
  }, params);

  const inView = useAppSelector(selectInViewShoppingList);
  const isFetching = useAppSelector(selectIsFetching);
  const list = inView && isSameId(inView.id, reply?.id) ? inView : undefined;

  // A failed replacement has taken the list out of the store, or another visit above this one has.
  const isLost = useIsFocused() && reply !== undefined && !list && !isFetching;
  const reload = useEffectEvent(retry);
  useEffect(() => {
    if (isLost) {
      reload();
    }
  }, [isLost]);

  const vendorId = list?.vendor_id ?? list?.items[0]?.product.vendor_id;
  useEffect(() => {
    if (vendorId) {
      setVendorId(vendorId);
    }
  }, [setVendorId, vendorId]);

  return {
    list,
    listId: reply?.id,
    /** Names the list in a share link. */
    shareId: list?.enc_id ?? ('enc_id' in params ? params.enc_id : undefined),
    vendorId,
    isOwn: 'id' in params,
    status,
    hasFailed: status !== 'loading' && !reply,
    failure,
    retry,
  };
}
