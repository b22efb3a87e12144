/*
 * Turns the pages of suggestions for one product into ready props for a `SheetList`.
 * `useSuggestionPages` holds the products and the loading state, and this hook adds the cells, the
 * spinners and the text for an empty result. Reaching the end of the list calls `loadMore`, and a
 * tapped product goes to the caller's `onOpen`.
 */
import {Spinner} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import type {SheetListProps} from '@/components/sheet/SheetList';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import {ProductListItem, sellerOf} from '@/shop/cart/ProductListItem';
import {hp, wp} from '@/utils/sizing';

import {type ComparedProduct, useSuggestionPages} from './useSuggestionPages';

/**
 * Products side by side in a row of the grid.
 */
const COLUMNS = 3;

/** What a suggestion is opened with. */
export const suggestionVariables = (suggestion: Product) => ({
  Quantity: 1,
  VendorDetailsFromProductList: sellerOf(suggestion),
  product_id: suggestion.id,
  vendor_id: suggestion.vendor_id,
  name_english: suggestion.vendor_name,
});

/** The grid of products that could stand in for one; `flatListProps` are for a `SheetList`. */
export function useSimilarProducts(
  product: ComparedProduct | undefined,
  onOpen: (suggestion: Product) => void,
) {
  const text = useText();
  const {suggestions, loading, loadMore} = useSuggestionPages(product);

  // Only one spinner shows at a time. During the first page the list is empty, so the large one
  // stands in its place; for later pages the small one comes below the products. The "not found"
  // text waits until loading has ended, and so it also shows when the first request fails or no
  // product is given.
  const flatListProps: SheetListProps<Product> = {
    data: suggestions,
    // Relies on `useSuggestionPages` leaving out products it already holds, since a repeated id
    // would give two cells one key.
    keyExtractor: ({id}) => String(id),
    renderItem: ({item}) => <ProductListItem RowItem={item} callDetails={onOpen} />,
    numColumns: COLUMNS,
    gap: hp(12),
    columnGap: wp(12),
    recycle: false,
    contentContainerStyle: styles.grid,
    onEndReached: loadMore,
    onEndReachedThreshold: 0.5,
    ListFooterComponent:
      loading && suggestions.length > 0 ? (
        <View style={styles.centre}>
          <Spinner size={wp(20)} color={colors.primary} />
        </View>
      ) : null,
    ListEmptyComponent: (
      <View style={styles.centre}>
        {loading ? (
          <Spinner size={wp(36)} color={colors.primary} />
        ) : (
          <CustomText type="P2_MEDIUM" color={colors.TextUnselected}>
            {text('no_similar_products', 'No similar products found')}
          </CustomText>
        )}
      </View>
    ),
  };
  return {suggestions, loading, flatListProps};
}

const styles = StyleSheet.create({
  grid: {paddingHorizontal: wp(16), paddingBottom: hp(32)},
  centre: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: wp(16)},
});
