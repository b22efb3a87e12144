import {semanticSpacing} from '@brevant/design-system';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadStates';
import {SheetList} from '@/components/sheet/SheetList';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {ChipRow} from '@/screens/shoppingList/pieces/ChipRow';
import {EmptyLine} from '@/screens/shoppingList/pieces/frame';
import {type OfferActions, OfferedProduct} from '@/screens/shoppingList/pieces/OfferedProduct';
import {ProductCardGrocerySkeleton} from '@/screens/shoppingList/pieces/ProductCardGrocery';
import {useListVendor} from '@/screens/shoppingList/useListVendor';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectPlatformId} from '@/store/platform/platformSlice';
import {selectLastOrderProducts} from '@/store/shoppingList/selectors';
import {lastOrder} from '@/store/shoppingList/shoppingListRequests';

const {layout} = semanticSpacing;
/** Three rows of three. */
const WINDOW = {start: 0, end: 9};

type Props = Omit<OfferActions, 'onAddPress'> & {vendorId: number};

/** Stands in a sheet, and loads each time that opens. */
export function LastOrderGrid({vendorId, ...actions}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const platform_id = Number(useAppSelector(selectPlatformId));
  const {status, failure, retry} = useLoad(
    signal => dispatch(lastOrder({vendor_id: vendorId, platform_id, ...WINDOW}, {signal})).unwrap(),
    vendorId,
  );
  const categories = useAppSelector(selectLastOrderProducts);
  const {complete, handleOnIncrement} = useListVendor(vendorId, categories[0]?.products[0]);
  /** The place of the chosen category; none shows all. */
  const [chosen, setChosen] = useState<number>();

  if (status === 'failed') {
    return <LoadFailure message={failure} onRetry={retry} />;
  }
  if (status === 'loading') {
    return (
      <View style={[styles.grid, styles.bones]}>
        {[1, 2, 3, 4, 5, 6].map(place => (
          <ProductCardGrocerySkeleton key={place} />
        ))}
      </View>
    );
  }

  const shown = categories.filter((_, place) => chosen === undefined || place === chosen);
  const chips = [
    {id: undefined, label: text('lists_all', 'All')},
    ...categories.map(({name, name_english}, id) => ({id, label: name ?? name_english ?? ''})),
  ];
  return (
    <>
      {categories.length > 1 && <ChipRow chips={chips} chosen={chosen} onChoose={setChosen} />}
      <SheetList
        data={complete(shown.flatMap(({products}) => products))}
        numColumns={3}
        gap={layout.xs}
        estimatedItemSize={190}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={styles.grid}
        ListEmptyComponent={
          <EmptyLine>
            {text('lists_no_last_order', 'You have not ordered from this shop yet')}
          </EmptyLine>
        }
        renderItem={({item}) => (
          <OfferedProduct
            {...actions}
            product={item}
            keyword={item.name_english}
            onAddPress={product => void handleOnIncrement(product)}
            style={styles.card}
          />
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  grid: {paddingHorizontal: layout.s, paddingTop: layout.xs, paddingBottom: 128},
  bones: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 32},
  card: {width: '100%', minHeight: 190},
});
