import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {FilterChip} from '@/components/chips/FilterChip';
import {List, type ListRef} from '@/components/List';
import {WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {closeKeyboard} from '@/device/keys';
import {useText} from '@/hooks/useText';
import type {ProductCategory} from '@/records/search';
import {NothingFound} from '@/screens/search/NothingFound';
import {ProductGrid} from '@/screens/search/ProductGrid';
import {useVendorProductActions} from '@/screens/search/useProductActions';
import {useAppDispatch} from '@/store/hooks';
import {changeCategory} from '@/store/search/productSearchSlice';
import {type Found, PAGE_LENGTH} from '@/store/search/productSearchSteps';
import {wp} from '@/utils/sizing';

import type {SearchedVendor} from './useSearchedVendor';

const BACK_TO_TOP_MS = 2500;

/** A search opens on its first category, a list with all of its products. */
function chipsOf({categories, pageLength}: Found, all: string): ProductCategory[] {
  const isList = pageLength === undefined;
  return isList && categories.length > 1
    ? [{name: all, products: categories.flatMap(({products}) => products)}, ...categories]
    : categories;
}

/** Category chips above the products of the chosen one. */
export function FoundProducts({found, seller}: {found: Found; seller: SearchedVendor}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const actions = useVendorProductActions(seller.vendor);
  const list = useRef<ListRef>(null);
  const [chosen, setChosen] = useState(0);
  const [count, setCount] = useState(found.pageLength ?? Infinity);
  const [isSettling, setSettling] = useState(found.pageLength !== undefined);

  useEffect(() => {
    if (!isSettling) {
      return undefined;
    }
    const timer = setTimeout(() => list.current?.scrollToOffset({offset: 0}), BACK_TO_TOP_MS);
    return () => clearTimeout(timer);
  }, [isSettling]);

  const chips = chipsOf(found, text('search_all_chip', 'All'));
  if (chips.every(({products}) => products.length === 0)) {
    return <NothingFound vertical={seller.vendor.platform_id} />;
  }

  function choose(item: ProductCategory, index: number) {
    haptic('impactLight');
    dispatch(changeCategory({index: found.categories.indexOf(item), item}));
    setChosen(index);
    setCount(found.pageLength ? (item.total_products ?? PAGE_LENGTH) : Infinity);
    list.current?.scrollToOffset({offset: 0, animated: true});
  }

  return (
    <>
      {chips.some(({name, name_english}) => name || name_english) && (
        <View style={styles.chips}>
          <List
            horizontal
            data={chips}
            keyExtractor={(_, index) => String(index)}
            gap={wp(8)}
            contentContainerStyle={styles.row}
            renderItem={({item, index}) => (
              <FilterChip
                isQuiet
                label={item.name || item.name_english}
                isSelected={index === chosen}
                onPress={() => choose(item, index)}
              />
            )}
          />
        </View>
      )}
      <ProductGrid
        ref={list}
        testID="product_search_results"
        data={chips[chosen]?.products.slice(0, count).map(seller.complete) ?? []}
        actions={actions}
        hideVendorName
        bottomRoom={wp(160)}
        onEndReached={() => setCount(count + PAGE_LENGTH)}
        onScrollBeginDrag={() => {
          closeKeyboard();
          setSettling(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  chips: {backgroundColor: WHITE},
  row: {paddingHorizontal: wp(16), paddingVertical: wp(4)},
});
