import {useRef} from 'react';

import {List} from '@/components/List';
import type {ListEntry} from '@/components/list/types';
import {PlatformType} from '@/constants/enumerations';
import {closeKeyboard} from '@/device/keys';
import {useExperiment} from '@/hooks/useExperiment';
import type {SearchResultItem} from '@/records/search';
import {NothingFound} from '@/screens/search/NothingFound';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useUnifiedCart} from '@/shop/cart/useUnifiedCart';
import {useAppSelector} from '@/store/hooks';
import {isResultItem, selectSearch} from '@/store/search/searchSlice';
import {wp} from '@/utils/sizing';

import {RenderProducts} from './RenderProducts';
import {RenderVendors} from './RenderVendors';
import {namesVendor, type ResultsOf, useResultActions} from './useResultActions';

const VIEWABILITY = {itemVisiblePercentThreshold: 30};

const kindOf = (item: SearchResultItem) =>
  item.show_as_products ? 'products' : item.is_swimline ? 'swimline' : 'vendor';

const canBeShown = (item: SearchResultItem, offersPrime: boolean) =>
  kindOf(item) === 'vendor'
    ? namesVendor(item) && (offersPrime || item.platform_id !== PlatformType.PRIME)
    : item.products.length > 0;

/** The results of a search in vendor mode. */
export function VendorList(search: ResultsOf) {
  const actions = useResultActions(search);
  const offersPrime = useExperiment('prime').isOn;
  const hasCart = useUnifiedCart().totalItemCount > 0;
  const shown = useRef(new Set<number>());
  const entries = useAppSelector(state => selectSearch(state).resultList)
    .filter(isResultItem)
    .filter(item => canBeShown(item, offersPrime));

  function recordShown({item, index}: ListEntry<SearchResultItem>) {
    if (namesVendor(item) && !shown.current.has(item.vendor_id)) {
      shown.current.add(item.vendor_id);
      AnalyticService.recordEvent('Vendor Shown', null, {
        vendor_id: item.vendor_id,
        is_sponsored: item.has_promotion !== 0,
        platform_id: item.platform_id ?? '',
        position: index + 1,
        vendor_status: item.open === 1 ? 'open' : 'closed',
        Source: 'search_results',
      });
    }
  }

  if (entries.length === 0) {
    // The operator words every empty list of vendors as it does the grocery's.
    return <NothingFound vertical={PlatformType.GROCERY} />;
  }
  return (
    <List
      data={entries}
      keyExtractor={(item, index) => `${item.id ?? index}_${kindOf(item)}`}
      getItemType={kindOf}
      estimatedItemSize={wp(280)}
      gap={8}
      contentContainerStyle={{paddingBottom: wp(hasCart ? 100 : 16)}}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={({viewableItems}) => viewableItems.forEach(recordShown)}
      onScrollBeginDrag={closeKeyboard}
      testID="search_result_scroll"
      renderItem={({item}) =>
        item.show_as_products ? (
          <RenderProducts
            item={item}
            keyword={search.keyword}
            isGlobal={search.isGlobal}
            onShowMore={actions.showMore}
          />
        ) : (
          <RenderVendors item={item} isGlobal={search.isGlobal} actions={actions} />
        )
      }
    />
  );
}
