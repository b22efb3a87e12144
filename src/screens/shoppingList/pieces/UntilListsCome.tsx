import type {ReactNode} from 'react';

import {LoadFailure, Waiting} from '@/components/LoadStates';
import {useShoppingListContext} from '@/screens/shoppingList/ShoppingListContext';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectHaveListsFailed, selectIsFetchingAllList} from '@/store/shoppingList/selectors';
import {fetchAllShoppingLists} from '@/store/shoppingList/shoppingListRequests';

type Props = {
  bones: ReactNode;
  /** Says that there are none. */
  children: ReactNode;
};

/** In place of the customer's lists, or of the vendors, who come with them. */
export function UntilListsCome({bones, children}: Props) {
  const dispatch = useAppDispatch();
  const {initialVendorId: vendor_id} = useShoppingListContext();
  const isFetching = useAppSelector(selectIsFetchingAllList);
  const hasFailed = useAppSelector(selectHaveListsFailed);
  const retry = () => void dispatch(fetchAllShoppingLists({vendor_id}));
  if (isFetching) {
    return <Waiting onRetry={retry}>{bones}</Waiting>;
  }
  return hasFailed ? <LoadFailure message="" onRetry={retry} /> : children;
}
