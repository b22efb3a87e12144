import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';

import {usePopUpAlert, useSnackbar} from '@/components/feedback';
import {APP_LINK_HOSTS} from '@/constants/buildSettings';
import {share} from '@/device/links';
import {useGoBack} from '@/hooks/useGoBack';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {ListNaming, ShoppingList, ShoppingListEntry} from '@/records/shoppingList';
import type {SheetHandle} from '@/screens/shoppingList/pieces/ListSheet';
import {
  FOCUSED_KEYWORD_INDEX,
  useShoppingListContext,
} from '@/screens/shoppingList/ShoppingListContext';
import {reportError} from '@/services/reportError';
import {useAppDispatch} from '@/store/hooks';
import {
  deleteShoppingList,
  type ListChange,
  updateShoppingList,
} from '@/store/shoppingList/shoppingListRequests';

const linkTo = (enc_id: string) =>
  `https://${APP_LINK_HOSTS[0]}/shopping-list?enc_id=${encodeURIComponent(enc_id)}`;

/**
 * What the menu and the rows of a saved list do. Without a `shareId` it cannot be shared. `reload` is
 * for a change whose answer leaves the list out.
 */
export function useListActions(
  list: ShoppingList | undefined,
  shareId: string | undefined,
  reload: () => void,
) {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const goBack = useGoBack();
  const {openToast} = useSnackbar();
  const {openAlert, closeAlert} = usePopUpAlert();
  const {setFocusedKeywordIndex} = useShoppingListContext();
  const {send} = useSend();
  // Its own, so that a change under way does not swallow a confirmed deletion.
  const deletion = useSend();
  const renamePopUpRef = useRef<SheetHandle>(null);
  /** The product whose entry is being removed. */
  const [removingId, setRemovingId] = useState<number>();

  const onFailed = (title: string) => openToast({type: 'negative', title});

  async function change(what: Omit<ListChange, 'shopping_list_id'>) {
    if (list) {
      const changed = updateShoppingList({...what, shopping_list_id: list.id});
      const {data} = await dispatch(changed).unwrap();
      if (!data.shopping_list) {
        reload();
      }
    }
  }

  const rename = (naming: ListNaming) =>
    send({
      request: () =>
        change({...naming, action: 'rename'}).finally(() => renamePopUpRef.current?.close()),
      onFailed,
    });

  function removeEntry({product_id, product}: ShoppingListEntry) {
    const remove_item_ids = [product_id ?? product.id];
    void send({
      request() {
        setRemovingId(product.id);
        return change({remove_item_ids, action: 'remove'}).finally(() => setRemovingId(undefined));
      },
      onFailed,
    });
  }

  function shareList(enc_id: string) {
    const invitation = text('lists_share_text', 'Have a look at this shopping list:');
    share(`${invitation} ${list?.name ?? ''}\n${linkTo(enc_id)}`).catch((error: unknown) =>
      reportError('Sharing a list', error),
    );
  }

  function addItems() {
    setFocusedKeywordIndex(FOCUSED_KEYWORD_INDEX);
    navigation.navigate('ShoppingListNote');
  }

  async function deleteList() {
    await deletion.send({
      request: async () =>
        list && dispatch(deleteShoppingList({shopping_list_id: list.id})).unwrap(),
      onDone: goBack,
      onFailed,
    });
    closeAlert();
  }

  const askToDelete = () =>
    openAlert({
      title: text('delete_list', 'Delete List'),
      message: text('lists_delete_question', 'Delete this list? This cannot be undone.'),
      footerType: 'horizontal',
      buttons: [
        {label: text('CANCEL', 'Cancel'), variant: 'secondary', onPress: closeAlert},
        {label: text('delete', 'Delete'), withLoading: true, onPress: deleteList},
      ],
    });

  return {
    renamePopUpRef,
    rename,
    removeEntry,
    removingId,
    shareList: shareId ? () => shareList(shareId) : undefined,
    addItems,
    askToDelete,
  };
}
