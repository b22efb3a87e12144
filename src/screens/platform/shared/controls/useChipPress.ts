import {haptic} from '@/device/haptics';
import type {FilterChipItem} from '@/records/listingEntries';
import type {Id} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useListingControls} from '@/shop/listingTarget';
import {useAppDispatch, useReadState} from '@/store/hooks';
import type {ListingTarget} from '@/store/listing/listingSteps';
import {setFilterSelectionsObject} from '@/store/modal/modalSlice';

/** A chip with options opens the selections sheet; any other toggles and reloads. */
export function useChipPress(listing: ListingTarget) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {selections, actions, reloadIfListed} = useListingControls(listing);

  function showSelectionOptions({id, items_type, label, items}: FilterChipItem, chosenId?: Id) {
    const option_items = items.map(option => ({...option, selected: option.id === chosenId}));
    dispatch(
      setFilterSelectionsObject({filter_id: id, items_type, title: label, option_items, listing}),
    );
  }

  return function filterByTab(chip: FilterChipItem) {
    const entry = selections(readState()).selectedFilterBy.find(({id}) => id === chip.id);
    haptic('impactMedium');
    AnalyticService.recordEvent('home_click', null, {
      click_source: 'filter_button',
      target_id: chip.id,
      target_name: chip.label,
      target_type: 'filter',
      screen: 'list',
      is_selected: !entry,
    });
    if (chip.items.length > 0) {
      return showSelectionOptions(chip, entry?.item_id);
    }
    dispatch(actions.setListingSelectedFilterByAction({id: chip.id}));
    reloadIfListed();
  };
}
