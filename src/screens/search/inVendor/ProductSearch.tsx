import {type RouteProp, useRoute} from '@react-navigation/native';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import type {TextField} from '@/components/CustomTextInput';
import {LoadFailure} from '@/components/LoadStates';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import {ProductGridSkeleton} from '@/screens/search/ProductGrid';
import {SearchHeader} from '@/screens/search/SearchHeader';
import {Suggestions} from '@/screens/search/Suggestions';
import {VendorListButton} from '@/screens/shoppingList/shared/VendorListButton';
import {ProgressCart} from '@/shop/cart/ProgressCart';

import {FoundProducts} from './FoundProducts';
import {useProductSearch} from './useProductSearch';
import {useSearchedVendor} from './useSearchedVendor';
import {VendorInitialView} from './VendorInitialView';

/** Searches one vendor's products, and shows one of his lists in full. */
export default function ProductSearch() {
  const {params} = useRoute<RouteProp<CommonParams, 'ProductSearch'>>();
  const text = useText();
  const search = useProductSearch(params);
  const seller = useSearchedVendor(params);
  const field = useRef<TextField>(null);
  const {view} = search;

  function choose(term: string) {
    field.current?.blur();
    search.filterProductBySearch(term);
  }

  function renderContent() {
    if (view === 'suggestions') {
      return <Suggestions search_Text={search.searchWord} filterVendorBySearch={choose} />;
    }
    if (view === 'opening' && search.opening.kind === 'initial') {
      return <VendorInitialView bestSellers={search.list} seller={seller} onSearch={choose} />;
    }
    const load = view === 'opening' ? search.list : search.results;
    if (view !== 'waiting' && load.status === 'failed') {
      return <LoadFailure message={load.failure} onRetry={load.retry} />;
    }
    return view === 'waiting' || !load.reply ? (
      <ProductGridSkeleton />
    ) : (
      <FoundProducts key={view} found={load.reply} seller={seller} />
    );
  }

  return (
    <View style={styles.page}>
      <SearchHeader
        field={field}
        title={params.pageTitle}
        opensKeyboard={search.opensKeyboard}
        placeholder={
          params.vendor_name
            ? text('menu_search_in', 'Search in [VENDOR]').replace(
                '[VENDOR]',
                () => params.vendor_name ?? '',
              )
            : text('search', 'Search')
        }
        value={search.searchWord}
        onChange={search.handleSearchChange}
        onSubmit={search.handleSubmitEditing}
        onClear={search.handleClear}
        tail={
          !params.fromShoppingList && (
            <VendorListButton vendorId={params.vendor_id} cpc_id={params.cpc_id} />
          )
        }
      />
      {renderContent()}
      {view !== 'suggestions' && <ProgressCart VendorDetails={seller.vendor} isSearch overlay />}
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: colors.background}});
