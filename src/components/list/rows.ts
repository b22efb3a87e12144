import {useMemo} from 'react';
import {type StyleProp, StyleSheet} from 'react-native';

import type {ListEntry, ListPadding, ListProps} from './types';

/** What is recycled as one: an item, or the items that stand side by side in a grid. */
export type Row<Item> = {key: string; type: string; columns: number; entries: ListEntry<Item>[]};

type Layout<Item> = Pick<
  ListProps<Item>,
  'data' | 'keyExtractor' | 'getItemType' | 'numColumns' | 'isFullWidth'
>;

/** The package's own grid starts at the left in an Arabic browser, so rows are made here. */
export function rowsOf<Item>(layout: Layout<Item>): Row<Item>[] {
  const {data, keyExtractor, getItemType, numColumns = 1, isFullWidth} = layout;
  const rows: Row<Item>[] = [];
  const keys = new Set<string>();
  data.forEach((item, index) => {
    const columns = isFullWidth?.(item) ? 1 : numColumns;
    const open = rows.at(-1);
    if (open?.columns === columns && open.entries.length < columns) {
      open.entries.push({item, index});
      return;
    }
    // Pages of an answer may overlap, and two rows with one key would leave a hole.
    const ownKey = keyExtractor(item, index);
    const key = keys.has(ownKey) ? `${ownKey}#${index}` : ownKey;
    keys.add(key);
    const type = `${getItemType?.(item, index) ?? ''}/${columns}`;
    rows.push({key, type, columns, entries: [{item, index}]});
  });
  return rows;
}

/** Keeps the rows between drawings: the package lays everything out again when it gets another array. */
export function useRows<Item>(layout: Layout<Item>) {
  const {data, keyExtractor, getItemType, numColumns, isFullWidth} = layout;
  return useMemo(
    () => rowsOf({data, keyExtractor, getItemType, numColumns, isFullWidth}),
    [data, keyExtractor, getItemType, numColumns, isFullWidth],
  );
}

/** The row that holds the item; -1 if there is no such item. */
export const rowIndexOf = (rows: Row<unknown>[], index: number) =>
  rows.findIndex(row => row.entries.some(entry => entry.index === index));

export function paddingOf(style: StyleProp<ListPadding>) {
  const given = StyleSheet.flatten(style) ?? {};
  const {padding = 0, paddingHorizontal = padding, paddingVertical = padding} = given;
  return {
    top: given.paddingTop ?? paddingVertical,
    bottom: given.paddingBottom ?? paddingVertical,
    start: given.paddingStart ?? paddingHorizontal,
    end: given.paddingEnd ?? paddingHorizontal,
  };
}
