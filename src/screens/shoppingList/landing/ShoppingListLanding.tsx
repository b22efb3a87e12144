import {useNavigation} from '@react-navigation/native';

import {Page} from '@/components/Page';
import {useText} from '@/hooks/useText';
import type {ShoppingList} from '@/records/shoppingList';
import {useOPSettings} from '@/screens/shoppingList/shared/useOPSettings';
import {useShoppingListContext} from '@/screens/shoppingList/ShoppingListContext';
import {useListEvents} from '@/screens/shoppingList/useListEvents';
import {useAppSelector} from '@/store/hooks';
import {selectAllLists} from '@/store/shoppingList/selectors';

import {CreateListPopup} from './CreateListPopup';
import {SavedList} from './SavedList';
import {SelectionList} from './SelectionList';
import {useSavedLists} from './useSavedLists';

/** Where a list is begun, or a saved one chosen. */
export default function ShoppingListLanding() {
  const text = useText();
  const navigation = useNavigation();
  const record = useListEvents();
  const {isSaveFeatureEnabled} = useOPSettings();
  const {tab, setTab} = useShoppingListContext();
  const lists = useAppSelector(selectAllLists);
  const showsLists = isSaveFeatureEnabled && tab === 'lists';
  useSavedLists();

  function openList({id, active_items_count, unavailable_items}: ShoppingList) {
    record('shopping_list_opened', {
      list_id: id,
      item_count: active_items_count + unavailable_items.length,
      available_count: active_items_count,
      unavailable_count: unavailable_items.length,
    });
    navigation.navigate('ShoppingListViewSaved', {id});
  }

  return (
    <Page
      isWhite
      title={text('shopping_list', 'Shopping List')}
      underBar={isSaveFeatureEnabled && <SelectionList />}>
      {showsLists && (
        <SavedList
          lists={lists}
          newListLabel={text('new_shopping_list', 'New shopping list')}
          onNewListPress={() => setTab('add')}
          onListPress={openList}
        />
      )}
      <CreateListPopup isShown={!showsLists} />
    </Page>
  );
}
