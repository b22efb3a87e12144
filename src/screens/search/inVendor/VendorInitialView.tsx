import {ScrollView, StyleSheet} from 'react-native';

import {Bone} from '@/components/Bone';
import {LoadFailure} from '@/components/LoadStates';
import {colors} from '@/constants/palette';
import {dragClosesKeyboard} from '@/device/keys';
import type {useLoad} from '@/hooks/useLoad';
import {RecentSearches} from '@/screens/search/RecentSearches';
import {SearchSection} from '@/screens/search/SearchSection';
import {useVendorProductActions} from '@/screens/search/useProductActions';
import {ProductRail} from '@/shop/products/ProductRail';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {RemoveSearchRecentListByPlatform} from '@/store/search/productSearchSlice';
import type {Found} from '@/store/search/productSearchSteps';
import {wp} from '@/utils/sizing';

import type {SearchedVendor} from './useSearchedVendor';

type Props = {
  bestSellers: ReturnType<typeof useLoad<Found>>;
  seller: SearchedVendor;
  onSearch: (keyword: string) => void;
};

/** Before a search: the recent ones of this vertical, and the vendor's best sellers. */
export function VendorInitialView({bestSellers, seller, onSearch}: Props) {
  const dispatch = useAppDispatch();
  const actions = useVendorProductActions(seller.vendor);
  const platform_id = useAppSelector(state => Number(state.platform.platform_id));
  const recent = useAppSelector(state => state.productSearch.SearchRecentListByPlatform);
  const topSelling = bestSellers.reply;
  const products = topSelling?.categories.flatMap(category => category.products) ?? [];
  return (
    <ScrollView
      {...dragClosesKeyboard}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}>
      <RecentSearches
        terms={recent
          .filter(entry => entry.platform_id === platform_id)
          .map(({keyword}) => keyword)}
        onSearch={onSearch}
        onForget={keyword => dispatch(RemoveSearchRecentListByPlatform({keyword, platform_id}))}
      />
      {bestSellers.status === 'loading' && (
        <Bone width="100%" height={wp(240)} radius={wp(24)} color={colors.white} />
      )}
      {bestSellers.status === 'failed' && (
        <LoadFailure message={bestSellers.failure} onRetry={bestSellers.retry} />
      )}
      {products.length > 0 && (
        <SearchSection title={topSelling?.title}>
          <ProductRail
            name={topSelling?.title ?? ''}
            products={products.map(seller.complete)}
            actions={actions}
            size={wp(128)}
            hideVendorName
          />
        </SearchSection>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({content: {flexGrow: 1, paddingTop: 4, paddingBottom: wp(160)}});
