import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {useOPSettings} from '@/screens/shoppingList/shared/useOPSettings';
import {useShoppingListContext} from '@/screens/shoppingList/ShoppingListContext';
import {useListEvents} from '@/screens/shoppingList/useListEvents';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {selectAreListsStale, selectHaveListsFailed} from '@/store/shoppingList/selectors';
import {fetchAllShoppingLists} from '@/store/shoppingList/shoppingListRequests';
import {clearAllShoppingLists} from '@/store/shoppingList/shoppingListSlice';

/** Keeps the customer's lists in the store while the landing is open, and records the visit. */
export function useSavedLists() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const record = useListEvents();
  const {isSaveFeatureEnabled} = useOPSettings();
  const {initialVendorId: vendor_id, entryPoint} = useShoppingListContext();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  // Without a vendor the reply is needed even where nothing is saved: it names those to choose from.
  const isWanted = isLogin && (isSaveFeatureEnabled || !vendor_id);

  useLoad(async signal => {
    const reply = isWanted
      ? await dispatch(fetchAllShoppingLists({vendor_id}, {signal})).unwrap()
      : undefined;
    const list_count = reply?.data.shopping_lists.length ?? 0;
    record('shopping_lists_entered', {entry_point: entryPoint, list_count});
  }, isLogin);

  useEffect(() => () => void dispatch(clearAllShoppingLists()), [dispatch, isLogin]);

  const isStale = useAppSelector(selectAreListsStale);
  const isDue = useIsFocused() && isWanted;
  useEffect(() => {
    const state = readState();
    // When the landing has just opened, the load above has asked already. What has failed since is
    // repeated with the next return, or a new list would stay missing.
    if (isDue && (selectAreListsStale(state) || selectHaveListsFailed(state))) {
      void dispatch(fetchAllShoppingLists({vendor_id}));
    }
  }, [dispatch, isDue, isStale, readState, vendor_id]);
}
