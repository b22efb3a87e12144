import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CHIP_HEIGHT} from '@/components/chips/FilterChip';
import {List, type ListRef} from '@/components/List';
import {ChipId, FilterId} from '@/constants/listing';
import {WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import type {FilterEntry, MarketFilter, SortSection} from '@/records/marketplace';
import {filtersOf} from '@/screens/marketplace/listData';
import {useMarketplaceScroll} from '@/screens/marketplace/MarketplaceScrollProvider';
import {type PageAddress, useMarketplaceScope, usePageRequest} from '@/screens/marketplace/scope';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {FilterButton} from './FilterButton';
import {
  formatPriceChipLabel,
  getPriceRangeFromFilters,
  hasFilter,
  isPriceFilter,
  toggleFilterById,
  withoutFilter,
} from './filterEntries';
import {MarketplaceFilterOptionsModal} from './MarketplaceFilterOptionsModal';
import {MarketplacePriceFilterModal} from './MarketplacePriceFilterModal';

type Props = PageAddress & {section: SortSection; /** Its row in the list. */ index: number};

const NOTHING_CHOSEN: FilterEntry[] = [];
/** Vendors beyond the zone deliver neither fast nor for free. */
const IN_ZONE_ONLY = [ChipId.FAST_DELIVERY, ChipId.FREE_DELIVERY];

/** The chips above the listing. What is chosen lives in the page, so it outlasts the bar. */
export function MarketplaceSortSection({section, index, ...address}: Props) {
  const {pageKey} = address;
  const dispatch = useAppDispatch();
  const {selectors, actions} = useMarketplaceScope();
  const request = usePageRequest(address);
  const scroll = useMarketplaceScroll();
  const chosen = useAppSelector(
    state => selectors.page(state, pageKey)?.selectedFilterBy ?? NOTHING_CHOSEN,
  );
  const isOutOfZone = useAppSelector(
    state =>
      selectors.page(state, pageKey)?.selectedFilterIds.includes(FilterId.OUT_OF_ZONE) ?? false,
  );
  const currency = useAppSelector(state => state.splash.splashData.crncy_qtn || 'QR');
  const chips = useRef<ListRef>(null);
  const [opened, setOpened] = useState<MarketFilter>();

  const filters = filtersOf(section);
  const bringIntoView = (position: number) =>
    requestAnimationFrame(() =>
      chips.current?.scrollToIndex({index: position, viewPosition: 0.35}),
    );
  // What was chosen before a sign-in or at another address may stand far behind.
  const showChosen = useEffectEvent(() => {
    const position = filters.findIndex(({id}) => hasFilter(chosen, id));
    if (position > 0) {
      bringIntoView(position);
    }
  });
  useEffect(() => showChosen(), []);
  if (filters.length === 0) {
    return null;
  }

  function apply(selectedFilterBy: FilterEntry[]) {
    scroll?.scrollToStickyFilters(index);
    dispatch(actions.updatePageFilters({pageKey, selectedFilterBy}));
    request(1);
  }

  function press(filter: MarketFilter, position: number) {
    haptic('impactMedium');
    AnalyticService.recordEvent('home_click', null, {
      click_source: 'marketplace_filter',
      target_id: filter.id,
      target_name: filter.label,
      target_type: 'filter',
    });
    bringIntoView(position);
    if (isPriceFilter(filter) || filter.items.length > 0) {
      scroll?.scrollToStickyFilters(index);
      setOpened(filter);
    } else {
      apply(toggleFilterById(chosen, filter.id));
    }
  }

  function clear({id}: MarketFilter) {
    haptic('impactMedium');
    apply(withoutFilter(chosen, id));
  }

  function renderChip({item: filter, index: position}: {item: MarketFilter; index: number}) {
    const range = isPriceFilter(filter)
      ? formatPriceChipLabel(getPriceRangeFromFilters(chosen, filter.id), currency)
      : undefined;
    return (
      <FilterButton
        filter={filter}
        title={range ?? filter.label}
        isSelected={hasFilter(chosen, filter.id)}
        disabled={isOutOfZone && IN_ZONE_ONLY.includes(filter.id)}
        onPress={() => press(filter, position)}
        onClear={range ? () => clear(filter) : undefined}
      />
    );
  }

  const Modal =
    opened && isPriceFilter(opened) ? MarketplacePriceFilterModal : MarketplaceFilterOptionsModal;
  return (
    <View style={styles.bar}>
      <List
        ref={chips}
        horizontal
        data={filters}
        keyExtractor={(_, position) => String(position)}
        renderItem={renderChip}
        estimatedItemSize={wp(92)}
        gap={wp(8)}
        style={styles.chips}
        contentContainerStyle={styles.content}
      />
      {opened && (
        <Modal
          filter={opened}
          selectedFilterBy={chosen}
          onApply={apply}
          onClose={() => setOpened(undefined)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {zIndex: 1, paddingVertical: wp(8), backgroundColor: WHITE},
  chips: {height: CHIP_HEIGHT},
  content: {paddingHorizontal: wp(16)},
});
