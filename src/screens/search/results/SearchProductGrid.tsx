import type {SearchResultProduct} from '@/records/search';
import {NothingFound} from '@/screens/search/NothingFound';
import {ProductGrid} from '@/screens/search/ProductGrid';
import {useProductOnlyActions} from '@/screens/search/useProductActions';
import {useAppSelector} from '@/store/hooks';
import {isResultItem, selectSearch} from '@/store/search/searchSlice';
import {wp} from '@/utils/sizing';

type Props = {keyword: string; vertical: number | null};

/** The results of a search in product mode. */
export function SearchProductGrid({keyword, vertical}: Props) {
  const actions = useProductOnlyActions(keyword);
  const products = useAppSelector(state => selectSearch(state).resultList).filter(
    (result): result is SearchResultProduct => !isResultItem(result),
  );
  return products.length === 0 ? (
    <NothingFound vertical={vertical} />
  ) : (
    <ProductGrid
      data={products}
      actions={actions}
      bottomRoom={wp(80)}
      testID="search_product_grid_scroll"
    />
  );
}
