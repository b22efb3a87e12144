import {FilterChip} from '@/components/chips/FilterChip';
import {Icon} from '@/components/Icon';
import {FilterId, SectionKind} from '@/constants/listing';
import {WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {useListingControls, useListingTarget, useListingValue} from '@/shop/listingTarget';
import {updateOutOfZone} from '@/store/cart/cartSlice';
import {useAppDispatch} from '@/store/hooks';

/** Takes back a banner's filter that no tile of the landing shows: the banner hides while it is chosen. */
export function ClearFilterChip() {
  const text = useText();
  const dispatch = useAppDispatch();
  const target = useListingTarget();
  const {selections, sortAndDefaultSelector, actions, reload} = useListingControls(target);
  const chosen = useListingValue(state => selections(state).selectedFilterIds);
  const sections = useListingValue(sortAndDefaultSelector);

  const hasTile = (id: number) =>
    sections.some(
      section =>
        section.items_type === SectionKind.FILTER_TILES &&
        section.items.some(tile => tile.id === id),
    );
  const hidden = chosen.find(id => id !== target.titleFilterId && !hasTile(id));
  // Home's selections are those of the landing that lies over it.
  if (hidden === undefined || target.name === 'home') {
    return null;
  }

  function clear() {
    haptic('impactMedium');
    dispatch(actions.setListingSelectedFilterIdsAction(hidden));
    if (hidden === FilterId.OUT_OF_ZONE) {
      dispatch(updateOutOfZone(false));
    }
    reload();
  }

  return (
    <FilterChip
      label={text('listing_clear_filter', 'Clear filter')}
      isSelected
      suffixIcon={<Icon name="close" size={18} color={WHITE} />}
      onPress={clear}
    />
  );
}
