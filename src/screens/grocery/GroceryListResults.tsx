import {type RouteProp, useRoute} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import TopNavBarV2 from '@/components/headers/TopNavBarV2';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {SectionCard} from '@/components/SectionCard';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import {TopSaversSkeleton} from '@/screens/vendorPage/shared/TopSaversSkeleton';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {addKeywordAndSearchProducts} from '@/store/groceryShoppingList/grocerySearch';
import {
  selectFailedSearches,
  selectGroceryResults,
  selectIsSearching,
} from '@/store/groceryShoppingList/groceryShoppingListSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {hp} from '@/utils/sizing';

import {Section} from './Section';

/** Shows what the store holds: the notepad has filled it, or `initializeGrocerySearch`. */
export default function GroceryListResults() {
  const {params} = useRoute<RouteProp<CommonParams, 'GROCERY_LIST_RESULTS'>>();
  const text = useText();
  const entries = useAppSelector(selectGroceryResults);
  const isSearching = useAppSelector(selectIsSearching);
  const failed = useAppSelector(selectFailedSearches);
  const dispatch = useAppDispatch();
  const searchAgain = () =>
    failed.forEach(query => void dispatch(addKeywordAndSearchProducts(query)));

  return (
    <View style={styles.page}>
      <TopNavBarV2
        isBackEnabled
        enableShadow
        title={text('pick_your_products', 'Pick your Products')}
      />
      {isSearching ? (
        <View style={[styles.page, styles.sections]}>
          {[1, 2, 3].map(place => (
            <SectionCard key={place} fullFlow>
              <TopSaversSkeleton />
            </SectionCard>
          ))}
        </View>
      ) : (
        <List
          data={entries}
          recycle={false}
          estimatedItemSize={280}
          keyExtractor={({id}) => id}
          contentContainerStyle={styles.sections}
          ListFooterComponent={
            failed.length > 0 ? <LoadFailure message="" onRetry={searchAgain} /> : null
          }
          renderItem={({item: {id, results}}) => (
            <Section title={id} results={results} isMovaroAI={params?.isMovaroAI} />
          )}
        />
      )}
      <ProgressCart overlay />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden', backgroundColor: colors.background},
  sections: {paddingTop: hp(8), paddingBottom: hp(180)},
});
