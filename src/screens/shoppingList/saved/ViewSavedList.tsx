import {useRef, useState} from 'react';

import {Icon} from '@/components/Icon';
import {LoadFailure} from '@/components/LoadStates';
import {useText} from '@/hooks/useText';
import {Bar, Page} from '@/screens/shoppingList/pieces/frame';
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
  const {list, listId, vendorId, isOwn, hasFailed, failure, retry} = useInviewList();
  const {renamePopUpRef, ...actions} = useListActions(list);
  const menu = useRef<ActionSheetHandle>(null);
  const replacePopUp = useRef<ReplaceHandle>(null);
  const [isEditing, setEditing] = useState(false);

  return (
    <Page>
      <Bar
        title={text('shopping_list', 'Shopping List')}
        trailIcon={list && <Icon name={isOwn ? 'more-line' : 'share-box-line'} />}
        trailAccessibilityLabel={
          isOwn ? text('lists_options', 'List options') : text('share_list', 'Share List')
        }
        onTrailPress={isOwn ? () => menu.current?.open() : actions.shareList}
      />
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
        <ViewSavedListSkeleton />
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
