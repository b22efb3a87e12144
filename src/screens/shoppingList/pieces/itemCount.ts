import type {useText} from '@/hooks/useText';
import {counted} from '@/i18n/timeUnits';

/** "1 Item", "4 Items" */
export const itemCount = (count: number, text: ReturnType<typeof useText>) =>
  counted(count, {
    one: text('hub_item', 'Item'),
    two: text('hub_two_items'),
    many: text('items', 'Items'),
  });
