import {StyleSheet, View} from 'react-native';

import {RowBoundary} from '@/components/RowBoundary';

import type {Row} from './rows';
import type {ListEntry, ListProps} from './types';

type Drawing<Item> = Pick<ListProps<Item>, 'renderItem'>;

// A component of its own, so that a fault in `renderItem` itself happens inside the boundary.
const Drawn = <Item,>({renderItem, item, index}: Drawing<Item> & ListEntry<Item>) =>
  renderItem({item, index});

export const ListItem = <Item,>(props: Drawing<Item> & ListEntry<Item>) => (
  <RowBoundary of={props.item}>
    <Drawn {...props} />
  </RowBoundary>
);

type Props<Item> = Drawing<Item> & {row: Row<Item>; columnGap: number};

export function ListRow<Item>({row: {columns, entries}, columnGap, renderItem}: Props<Item>) {
  const draw = (entry?: ListEntry<Item>) =>
    entry && <ListItem item={entry.item} index={entry.index} renderItem={renderItem} />;
  if (columns === 1) {
    return draw(entries[0]);
  }
  return (
    <View style={[styles.row, {columnGap}]}>
      {Array.from({length: columns}, (_, column) => (
        <View key={column} style={styles.cell}>
          {draw(entries[column])}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row'}, cell: {flex: 1}});
