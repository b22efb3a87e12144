import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {ServiceType} from '@/constants/enumerations';
import {FilterId, Slug} from '@/constants/listing';
import {haptic} from '@/device/haptics';
import type {FilterCategoryItem} from '@/records/listingEntries';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useListingControls, useListingTarget} from '@/shop/listingTarget';
import {updateOutOfZone} from '@/store/cart/cartSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {setIsUnlimitedModalShow} from '@/store/modal/modalSlice';

/** The press of a filter tile. `ParentId` names its row in the event. */
export function useFilterTiles(ParentId: number | string) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const target = useListingTarget();
  const {selections, actions, reload} = useListingControls(target);
  const chosenIds = () => selections(readState()).selectedFilterIds;

  function askForOutOfZone(item: FilterCategoryItem) {
    const now = Date.now();
    const source = 'platform_listing_filter';
    dispatch(
      setIsUnlimitedModalShow({
        isUnlimitedModalShow: true,
        id: item.id,
        item,
        entry_source: source,
        started_at_ms: now,
      }),
    );
    AnalyticService.recordEvent('unlimited_prompt_triggered', null, {
      source,
      'Screen Name': 'Platform listing',
      service_type: ServiceType.UNLIMITED,
      platform_id: target.platformId,
      filter_id: item.id,
      category_slug: item.category_slug,
      entered_at_ms: now,
      ...readState().services.utmParams,
    });
  }

  function filterByFilterIds({id, name}: FilterCategoryItem) {
    dispatch(actions.setListingSelectedFilterIdsAction(id));
    dispatch(updateOutOfZone(chosenIds().includes(FilterId.OUT_OF_ZONE)));
    reload({scrollsToHead: false});
    if (chosenIds().length > 0) {
      AnalyticService.recordEvent(
        'Platform Category click',
        ATTRIBUTION_TOKENS.platformCategoryClick,
        {category_name: name, category_id: id, item_type: 'Filter', ParentId: `Group_${ParentId}`},
      );
    }
  }

  return function selectFilter(item: FilterCategoryItem) {
    haptic('impactLight');
    if (item.category_slug === Slug.OUT_OF_ZONE && !chosenIds().includes(FilterId.OUT_OF_ZONE)) {
      askForOutOfZone(item);
    } else {
      filterByFilterIds(item);
    }
  };
}
