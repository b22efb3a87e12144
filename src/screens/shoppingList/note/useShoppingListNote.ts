import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {Keyboard, type ScrollView} from 'react-native';

import type {TextField} from '@/components/CustomTextInput';
import {useSnackbar} from '@/components/feedback';
import {useRowGuard} from '@/components/secondPress';
import {useText} from '@/hooks/useText';
import {
  FOCUSED_KEYWORD_INDEX,
  type FocusedRow,
  useShoppingListContext,
} from '@/screens/shoppingList/ShoppingListContext';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {addKeywordAndSearchProducts} from '@/store/shoppingList/keywordSearch';
import {selectTotalKeywords} from '@/store/shoppingList/selectors';
import {deleteKeyword} from '@/store/shoppingList/shoppingListSlice';

import {isInValidKeyword} from './isInValidKeyword';

/** Until a changed row has been laid out. */
const SETTLED_MS = 100;

/** The line that is being typed on the note, and what becomes of it. */
export function useShoppingListNote() {
  const text = useText();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const {openToast} = useSnackbar();
  const {vendorId, focusedKeywordIndex: row, setFocusedKeywordIndex} = useShoppingListContext();
  const total = useAppSelector(selectTotalKeywords);
  useRowGuard(total);
  const [draft, setDraft] = useState('');
  /** Only the row in edit mode has a field. */
  const inputRef = useRef<TextField>(null);
  const scrollViewRef = useRef<ScrollView>(null);

  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isInFront) {
      return undefined;
    }
    const moveCursor = () => (row === null ? Keyboard.dismiss() : inputRef.current?.focus());
    const timer = setTimeout(moveCursor, SETTLED_MS);
    return () => clearTimeout(timer);
  }, [isInFront, row]);

  const resetFocus = () => setFocusedKeywordIndex(FOCUSED_KEYWORD_INDEX);
  const clearDraft = () => setDraft('');

  /** False when the draft is refused aloud. A refused draft stays in its row. */
  function saveDraft({isQuiet}: {isQuiet: boolean}) {
    const refusal = isInValidKeyword(draft, text);
    if (refusal !== null) {
      if (!isQuiet) {
        openToast({type: 'negative', title: refusal});
      }
      return isQuiet;
    }
    const prevId = row === FOCUSED_KEYWORD_INDEX ? undefined : row;
    void dispatch(addKeywordAndSearchProducts({search: draft.trim(), vendor_id: vendorId, prevId}));
    resetFocus();
    clearDraft();
    return true;
  }

  /** What has been typed belongs to the row that the customer leaves. */
  function selectRow(next: FocusedRow) {
    saveDraft({isQuiet: true});
    setFocusedKeywordIndex(next);
  }

  function handleSubmit() {
    saveDraft({isQuiet: false});
    setTimeout(() => scrollViewRef.current?.scrollToEnd({animated: true}), SETTLED_MS);
  }

  function handleSave() {
    if (saveDraft({isQuiet: total > 0})) {
      navigation.navigate('ShoppingListResults');
    }
  }

  function handleRemoveKeyword(keyword: string) {
    if (row === keyword) {
      clearDraft();
    } else if (row !== FOCUSED_KEYWORD_INDEX) {
      saveDraft({isQuiet: true});
    }
    dispatch(deleteKeyword(keyword));
    resetFocus();
  }

  return {
    draft,
    setDraft,
    handleSubmit,
    handleSave,
    handleRemoveKeyword,
    clearDraft,
    selectRow,
    inputIndex: total + 1,
    inputRef,
    scrollViewRef,
  };
}
