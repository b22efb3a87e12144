import {type RouteProp, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';

import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {createScreenStack} from '@/components/screenStack';
import {useKeptVertical} from '@/hooks/useKeptVertical';
import type {VerticalOpenings} from '@/navigation/verticalParams';
import {useAppDispatch} from '@/store/hooks';
import {updateNotificationFlow} from '@/store/services/servicesSlice';
import {clearAll, coverDraft, uncoverDraft} from '@/store/shoppingList/shoppingListSlice';

import {ShoppingListProvider} from './ShoppingListContext';
import {shoppingListScreens} from './shoppingListScreens';

const {ShoppingListViewSaved, ...otherScreens} = shoppingListScreens;

const FromLanding = createScreenStack(shoppingListScreens);
/** Nothing lies below a shared list, so going back leaves the lists. */
const FromLink = createScreenStack({ShoppingListViewSaved, ...otherScreens}, {passesParams: true});

type Openings = {shopping_list: VerticalOpenings['shopping_list'] | undefined};

export default function ShoppingListNavigator() {
  const dispatch = useAppDispatch();
  const {vendorId, enc_id, entry_point} = useRoute<RouteProp<Openings>>().params ?? {};
  const isShared = Boolean(enc_id);
  // Whether lists can be saved depends on it.
  useKeptVertical();

  useEffect(() => {
    dispatch(updateNotificationFlow(null));
    dispatch(coverDraft(!isShared));
    return () => {
      dispatch(clearAll());
      dispatch(uncoverDraft());
    };
  }, [dispatch, isShared]);

  return (
    <ShoppingListProvider
      initialTab="add"
      initialVendorId={Number(vendorId) || null}
      entryPoint={entry_point ?? (isShared ? 'share_link' : 'direct')}>
      <FocusedStatusBar barStyle="dark-content" />
      {enc_id ? <FromLink route={{params: {enc_id} as object}} /> : <FromLanding />}
    </ShoppingListProvider>
  );
}
