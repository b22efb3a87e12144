import {useLayoutEffect, useState} from 'react';
import {Keyboard} from 'react-native';

import {useRowGuard} from '@/components/secondPress';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {CommonParams} from '@/navigation/params';
import AnalyticService from '@/services/analytics/AnalyticService';
import {addKeywordAndSearchProducts} from '@/store/groceryShoppingList/grocerySearch';
import {
  clearAll,
  coverNames,
  deleteKeyword,
  selectGroceryKeywords,
  uncoverNames,
} from '@/store/groceryShoppingList/groceryShoppingListSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hasLetterOrDigit} from '@/utils/keywords';

/** The names on the notepad and the one being typed. Every visit begins with an empty list. */
export function useGroceryNotepad({vendorId, cpc_id}: CommonParams['GROCERY_SHOPPING_LIST']) {
  const dispatch = useAppDispatch();
  const go = useGo();
  const keywords = useAppSelector(selectGroceryKeywords);
  useRowGuard(keywords.length);
  const [value, setValue] = useState('');
  const vendor_id = Number(vendorId) || undefined;

  useLayoutEffect(() => {
    dispatch(coverNames());
    dispatch(clearAll());
    return () => void dispatch(uncoverNames());
  }, [dispatch, vendor_id]);

  /** Empties the line; true if it held a name. */
  function submit() {
    setValue('');
    if (!hasLetterOrDigit(value)) {
      return false;
    }
    haptic('impactLight');
    void dispatch(addKeywordAndSearchProducts({search: value, vendor_id, cpc_id}));
    return true;
  }

  function enter() {
    const isAdded = submit();
    if (isAdded) {
      AnalyticService.recordEvent('Added to Shopping List', null, {item: value});
    } else {
      haptic('notificationError');
    }
    return isAdded;
  }

  function finish() {
    submit();
    Keyboard.dismiss();
  }

  function remove(place: number) {
    haptic('impactLight');
    AnalyticService.recordEvent('Removed from Shopping List', null, {item: keywords[place]});
    dispatch(deleteKeyword(place));
  }

  function findProducts() {
    finish();
    AnalyticService.recordEvent('Find Shopping List', null, {items: keywords});
    go('Common', 'GROCERY_LIST_RESULTS', {vendorId: vendor_id});
  }

  return {keywords, value, setValue, enter, finish, remove, findProducts};
}
