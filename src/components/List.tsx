import {Rail} from './list/Rail';
import {RecyclingList} from './list/RecyclingList';
import type {ListProps} from './list/types';

export type {ListEntry, ListProps, ListRef} from './list/types';

const LONGEST_RAIL = 30;
/** What only the recycling list can do, because it knows where its items are. */
const NEED_POSITIONS = [
  'ref',
  'initialScrollIndex',
  'onEndReached',
  'onViewableItemsChanged',
  'onScroll',
  'scrollOffset',
] as const;

/**
 * Every list of the app: upright, grid or sideways. An upright one fills its parent and scrolls by
 * itself, so it never stands inside another upright scroll view.
 */
export function List<Item>(props: ListProps<Item>) {
  const isRail =
    props.horizontal &&
    props.data.length <= LONGEST_RAIL &&
    !NEED_POSITIONS.some(name => name in props);
  return isRail ? <Rail {...props} /> : <RecyclingList {...props} />;
}
