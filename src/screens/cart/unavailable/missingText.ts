/*
 * Words the count of missing lines, with a text of its own for one.
 */
import type {useText} from '@/hooks/useText';

export const missingText = (text: ReturnType<typeof useText>, count: number) =>
  count === 1
    ? text('hub_one_item_missing', '1 item is missing')
    : `${count} ${text('items_are_missing', 'items are missing')}`;
