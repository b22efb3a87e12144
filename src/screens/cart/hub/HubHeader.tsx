import {useNavigation} from '@react-navigation/native';

import TopNavbar from '@/components/headers/TopNavbar';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {counted} from '@/i18n/timeUnits';
import {sumOf} from '@/store/cart/lines';
import {useAppSelector} from '@/store/hooks';

import {PlatformSegments} from './PlatformSegments';
import type {HubList} from './useHubList';

/** Title, edit mode and segments. */
export function HubHeader({list, onDelete}: {list: HubList; onDelete: () => void}) {
  const text = useText();
  const isTab = useNavigation().getState()?.type === 'tab';
  const platforms = useAppSelector(state => state.splash.PlatfromList);
  const {segment, segments, cards, isEditing, setEditing} = list;

  const nameOf = (vertical: number) =>
    platforms.find(({id}) => id === vertical)?.platform_name_english ||
    segments.flatMap(one => one.baskets).find(one => one.platformId === vertical)?.vendorName;
  const itemCount = sumOf(segment?.baskets ?? [], basket => basket.itemCount);
  const deliveryCount = cards.length || (segment?.baskets.length ?? 0);
  const items = counted(itemCount, {
    one: text('hub_item', 'Item'),
    two: text('hub_two_items', ''),
    many: text('products_list_title_in_placeorder', 'Items'),
  });
  const deliveries = counted(deliveryCount, {
    one: text('hub_delivery', 'Delivery'),
    two: text('hub_two_deliveries', ''),
    many: text('deliveries', 'Deliveries'),
  });
  const comma = isRTL() ? '،' : ',';

  return (
    <>
      <TopNavbar
        isFromCart
        isBackEnabled={!isTab}
        title={text('basket', 'Basket')}
        description={list.isTogether ? `${items}${comma} ${deliveries}` : undefined}
        isCancelEnabled={isEditing}
        onCancelPressed={() => setEditing(false)}
        isEditEnabled={cards.length > 0}
        showEditTrash={isEditing}
        editText={isEditing ? text('delete', 'Delete') : text('edit', 'Edit')}
        editDisabled={isEditing && list.selected.length === 0}
        onEditPressed={isEditing ? onDelete : () => setEditing(true)}
      />
      {(segments.length > 1 || !list.isTogether) && (
        <PlatformSegments
          segments={segments.map(one => ({
            platformId: one.platformId,
            name: one.verticals.map(nameOf).join(' · '),
            count: one.cards.length,
          }))}
          activePlatformId={segment?.platformId}
          onSelect={list.showVertical}
        />
      )}
    </>
  );
}
