import {useRef, useState} from 'react';

import {BarButton} from '@/components/headers/BarButton';
import {LoadFailure, Waiting} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {useText} from '@/hooks/useText';
import {SaveListPopUp} from '@/screens/shoppingList/pieces/SaveListPopUp';

import {ActionSheet, type ActionSheetHandle} from './ActionSheet';
import {type ReplaceHandle, ReplaceProductPopup} from './ReplaceProductPopup';
import {SavedEntries} from './SavedEntries';
import {useInviewList} from './useInviewList';
import {useListActions} from './useListActions';
import {ViewSavedListSkeleton} from './ViewSavedListSkeleton';

/** One saved list. A list from a share link can be bought and passed on, but not changed. */
export default function ViewSavedList() {
  const text = useText();
  const {list, listId, shareId, vendorId, isOwn, status, hasFailed, failure, retry} =
    useInviewList();
  const {renamePopUpRef, ...actions} = useListActions(list, shareId, retry);
  const menu = useRef<ActionSheetHandle>(null);
  const replacePopUp = useRef<ReplaceHandle>(null);
  const [isEditing, setEditing] = useState(false);

  const openMenu = () => menu.current?.open();

  return (
    <Page
      isWhite
      title={text('shopping_list', 'Shopping List')}
      action={
        list &&
        (isOwn || actions.shareList) && (
          <BarButton
            iconName={isOwn ? 'more-line' : 'upload-line'}
            label={isOwn ? text('lists_options', 'List options') : text('share_list', 'Share List')}
            onPress={isOwn ? openMenu : () => actions.shareList?.()}
          />
        )
      }>
      {list ? (
        <SavedEntries
          list={list}
          vendorId={vendorId}
          isOwn={isOwn}
          isEditing={isEditing}
          removingId={actions.removingId}
          onEditingDone={() => setEditing(false)}
          onAddItem={actions.addItems}
          onReplace={entry => replacePopUp.current?.open(entry)}
          onRemove={actions.removeEntry}
        />
      ) : hasFailed ? (
        <LoadFailure message={failure} onRetry={retry} />
      ) : (
        // Also while a replacement hangs, which has taken the list away.
        <Waiting key={status} onRetry={retry}>
          <ViewSavedListSkeleton />
        </Waiting>
      )}
      <ReplaceProductPopup ref={replacePopUp} shoppingListId={listId} />
      <SaveListPopUp ref={renamePopUpRef} list={list} onSave={actions.rename} />
      <ActionSheet
        ref={menu}
        hideEditList={!list?.items.length}
        onEdit={() => renamePopUpRef.current?.open()}
        onEditList={() => setEditing(true)}
        onShare={actions.shareList}
        onAddItem={actions.addItems}
        onDelete={actions.askToDelete}
      />
    </Page>
  );
}
