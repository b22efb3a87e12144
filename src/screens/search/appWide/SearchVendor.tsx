import {type RouteProp, useRoute} from '@react-navigation/native';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {TextField} from '@/components/CustomTextInput';
import {LoadFailure} from '@/components/LoadStates';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import {UnlimitedModal} from '@/screens/platform/shared/UnlimitedModal';
import {SearchProductGrid} from '@/screens/search/results/SearchProductGrid';
import {SearchSkeleton} from '@/screens/search/results/SearchSkeleton';
import {VendorList} from '@/screens/search/results/VendorList';
import {SearchHeader} from '@/screens/search/SearchHeader';
import {Suggestions} from '@/screens/search/Suggestions';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {useAppSelector} from '@/store/hooks';
import {selectSearch} from '@/store/search/searchSlice';

import {FilterList} from './FilterList';
import {InitialView} from './InitialView';
import {PlatformList} from './PlatformList';
import {useAppSearch} from './useAppSearch';

/** Finds vendors and products, in all verticals or in the current one. */
export default function SearchVendor() {
  const {params} = useRoute<RouteProp<CommonParams, 'SearchVendor'>>();
  // A link may bring another search to the open page.
  return <Search key={JSON.stringify(params)} params={params} />;
}

function Search({params}: {params: CommonParams['SearchVendor']}) {
  const text = useText();
  const search = useAppSearch(params);
  const searchMode = useAppSelector(state => selectSearch(state).searchMode);
  const currentVertical = useAppSelector(state => Number(state.platform.platform_id));
  const field = useRef<TextField>(null);
  const {view, results, isGlobal} = search;

  function choose(term: string, position: number, isSearchTerm = false) {
    field.current?.blur();
    search.choose(term, position, isSearchTerm);
  }

  function renderResults() {
    if (results.status === 'loading') {
      return <SearchSkeleton />;
    }
    if (results.status === 'failed') {
      return <LoadFailure message={results.failure} onRetry={results.retry} />;
    }
    return searchMode === 'product' ? (
      <SearchProductGrid
        keyword={search.srch_txt}
        vertical={search.chosenVertical ?? (isGlobal ? null : currentVertical)}
      />
    ) : (
      <VendorList
        keyword={search.srch_txt}
        currentText={search.currentText}
        isGlobal={isGlobal}
        platformName={params?.platform_name_english}
      />
    );
  }

  return (
    <View style={styles.page}>
      <SearchHeader
        field={field}
        opensKeyboard={!search.comesWithSearch}
        placeholder={
          isGlobal
            ? text('home_search', 'Search shops and dishes')
            : text('search_vendor_listing', 'Search for category, products and more')
        }
        value={search.srch_txt}
        onChange={search.type}
        onSubmit={search.submit}
        onClear={() => {
          search.type('');
          field.current?.focus();
        }}
      />
      <View style={styles.chips}>
        {isGlobal && (
          <PlatformList chosen={search.chosenVertical} selectPlatform={search.selectPlatform} />
        )}
        {view !== 'suggestions' && <FilterList SelectFilters={search.SelectFilters} />}
      </View>
      {view === 'terms' && (
        <InitialView load={search.initial} isLanding={isGlobal} onChoose={choose} />
      )}
      {view === 'suggestions' && (
        <Suggestions
          search_Text={search.srch_txt}
          isLanding={isGlobal}
          filterVendorBySearch={choose}
        />
      )}
      {view === 'results' && renderResults()}
      {view !== 'suggestions' && <ProgressCart isSearch />}
      <UnlimitedModal unlimitedAction={({indexpassed = -1}) => search.SelectFilters(indexpassed)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.background},
  chips: {marginBottom: 4, backgroundColor: colors.white},
});
