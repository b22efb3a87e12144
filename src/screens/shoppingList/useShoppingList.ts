import {CommonActions, useNavigation} from '@react-navigation/native';
import {useRef} from 'react';

import {useSnackbar} from '@/components/feedback';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import type {Id} from '@/records/shape';
import type {ListNaming} from '@/records/shoppingList';
import {useOpenProduct} from '@/shop/openProduct';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {selectAllSelections, selectInViewShoppingList} from '@/store/shoppingList/selectors';
import {
  addProductsToShoppingList,
  updateShoppingList,
} from '@/store/shoppingList/shoppingListRequests';
import {deselectProduct, selectProduct} from '@/store/shoppingList/shoppingListSlice';

import type {SheetHandle} from './pieces/ListSheet';
import {useShoppingListContext} from './ShoppingListContext';
import {useListEvents} from './useListEvents';

/** Picks products, and saves them as a new list or adds them to the one in view. */
export function useShoppingList({onSaved}: {onSaved?: () => void} = {}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const record = useListEvents();
  const openProduct = useOpenProduct();
  const {openToast} = useSnackbar();
  const {send} = useSend();
  const {vendorId, setTab} = useShoppingListContext();
  const listId = useAppSelector(state => selectInViewShoppingList(state)?.id ?? null);
  const saveListPopUpRef = useRef<SheetHandle>(null);

  const onFailed = (title: string) => openToast({type: 'negative', title});

  const recordSaving = (event: string, list_id: Id, item_count: number) =>
    record(event, {list_id, source: 'shopping_list_results', item_count});

  /** Saving has emptied the note and the results, so only the landing stays below the list. */
  function showList(id: Id) {
    navigation.dispatch(({routes}) => {
      const all = [
        ...routes
          .filter(({name}) => name === 'ShoppingListLanding')
          .map(({key, name}) => ({key, name})),
        {name: 'ShoppingListViewSaved', params: {id, from: 'ShoppingListResults'}},
      ];
      return CommonActions.reset({index: all.length - 1, routes: all});
    });
  }

  /** For a reply that does not name the new list: the landing fetches the lists anew. */
  function showAllLists() {
    openToast({type: 'neutral', title: text('lists_look_in_lists', 'Look for it in My lists')});
    setTab('lists');
    navigation.navigate('ShoppingListLanding');
  }

  async function onSave({name, description}: ListNaming) {
    const items = selectAllSelections(readState());
    if (!vendorId || items.length === 0) {
      return;
    }
    const body = {name, description, vendor_id: vendorId, items};
    await send({
      request: () =>
        dispatch(addProductsToShoppingList(body))
          .unwrap()
          .finally(() => saveListPopUpRef.current?.close()),
      keep: ({data: {shopping_list}}) =>
        shopping_list && recordSaving('shopping_list_saved', shopping_list.id, items.length),
      onDone({data: {shopping_list}}) {
        onSaved?.();
        return shopping_list ? showList(shopping_list.id) : showAllLists();
      },
      onFailed,
    });
  }

  async function onUpdate() {
    const items = selectAllSelections(readState());
    if (!vendorId || items.length === 0 || listId === null) {
      return;
    }
    await send({
      request: () =>
        dispatch(updateShoppingList({items, action: 'add', shopping_list_id: listId})).unwrap(),
      keep: () => recordSaving('shopping_list_updated', listId, items.length),
      onDone() {
        onSaved?.();
        showList(listId);
      },
      onFailed,
    });
  }

  function onSelectPress(keyword: string, {id}: Product) {
    record('shopping_list_product_matched', {
      raw_text: keyword,
      product_id: id,
      match_type: 'exact',
    });
    dispatch(selectProduct({product_id: id, search_term: keyword, option_ids: ''}));
  }

  return {
    onSave,
    onUpdate,
    onSelectPress,
    onDeselectPress: (productId: number) => void dispatch(deselectProduct(productId)),
    onProductPress: (product: Product) => openProduct(product),
    listId,
    saveListPopUpRef,
  };
}
