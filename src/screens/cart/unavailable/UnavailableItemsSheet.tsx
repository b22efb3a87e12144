/*
 * Shows the unavailable lines in a sheet with two views, the list by basket and reason and the
 * grid of similar products, and `mode` says which one is up. The parent opens it through the ref
 * and passes the lines in. Deleting goes to the store, and the shorter list comes back as props.
 * Opening a product first closes the sheet, waits for it to slide away and then navigates; `left`
 * remembers the view so that it returns with the screen's focus.
 */
import {useIsFocused, useNavigation} from '@react-navigation/native';
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import BackArrowButton from '@/components/headers/BackArrowButton';
import {BalancedRow} from '@/components/headers/BalancedRow';
import {useRowGuard} from '@/components/secondPress';
import {Sheet} from '@/components/Sheet';
import {SheetList} from '@/components/sheet/SheetList';
import {SheetScroll} from '@/components/sheet/SheetScroll';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {ProductItem, ProductVariables} from '@/shop/productParams';
import {useAppDispatch} from '@/store/hooks';
import {removeUnavailableItem} from '@/store/multiCart/multiCartSlice';
import type {UnavailableItemGroup} from '@/store/multiCart/selectors';
import {hp, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {MissingItemCard, type MissingRow, missingRowOf} from './MissingItemCard';
import {missingText} from './missingText';
import {SimilarHeader} from './SimilarHeader';
import {useHandOver} from './useHandOver';
import {suggestionVariables, useSimilarProducts} from './useSimilarProducts';

export type UnavailableItemsSheetHandle = {
  open: () => void;
  openSimilar: () => void;
  close: () => void;
};

type Props = {
  ref?: Ref<UnavailableItemsSheetHandle>;
  cartData: UnavailableItemGroup[];
  /**
   * Has to be passed for the sheet to stay open: the default of 0 closes it again at once.
   */
  itemCount?: number;
  onClearAll?: () => void;
};

/**
 * Both the header and the body are chosen by this one value, so they cannot show different views.
 */
type Mode = 'closed' | 'list' | 'similar';

/** The lines that cannot be ordered: the customer deletes them, or looks for something similar. */
export function UnavailableItemsSheet({ref, cartData, itemCount = 0, onClearAll}: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const text = useText();
  const [mode, setMode] = useState<Mode>('closed');
  // The row whose similar products are shown. `close` leaves it alone, so the grid with its loaded
  // pages is still there on return from a product's page.
  const [chosen, setChosen] = useState<MissingRow>();
  const close = () => setMode('closed');
  useImperativeHandle(ref, () => ({
    open: () => setMode('list'),
    openSimilar: () => setMode('similar'),
    close,
  }));
  useRowGuard(itemCount);
  // Closes the sheet once the last line is deleted. It also covers a return from a product's page
  // with nothing left: `left` restores the mode, and the next render closes it.
  if (itemCount === 0 && mode !== 'closed') {
    close();
  }

  // Back from a product's page, the sheet stands as it was left.
  const isFocused = useIsFocused();
  // Set just before navigating, while the screen still has focus. `isAway` turns true when focus
  // is lost, and only then may regained focus reopen the sheet; without this step it would reopen
  // at once, before the page had come.
  const [left, setLeft] = useState<{mode: Mode; isAway: boolean}>();
  if (left && !left.isAway && !isFocused) {
    setLeft({...left, isAway: true});
  } else if (left?.isAway && isFocused) {
    setMode(left.mode);
    setLeft(undefined);
  }
  // The wait comes from `useHandOver`, which also drops the navigation if this component unmounts
  // in the meantime.
  const handOver = useHandOver(close);
  const openProduct = (item: ProductItem, variables: ProductVariables) =>
    handOver(() => {
      // `mode` is the value from the render that was tapped, "list" or "similar", although `close`
      // has already run by now.
      setLeft({mode, isAway: false});
      navigation.navigate('PRODUCT_DETAILS', {item, variables});
    });
  // A missing or zero quantity opens the page with 1. `name_english` carries the vendor's name
  // here, not the product's, just as in `suggestionVariables`.
  const openRow = (row: MissingRow) =>
    openProduct(row, {
      Quantity: row.quantity || 1,
      VendorDetailsFromProductList: {},
      product_id: row.id,
      vendor_id: row.vendor_id,
      name_english: row.vendor_name,
    });
  // Called in the list view as well, since hooks must run on each render. With no row chosen it
  // sends no request.
  const {flatListProps} = useSimilarProducts(chosen, one =>
    openProduct(one, suggestionVariables(one)),
  );

  const title = text('unavailable_items', 'Unavailable Items');
  const clearAll = (
    <ButtonV2
      variant="error"
      size="xs"
      onPress={() => {
        // Emptying the lines is left to the parent; the sheet itself just closes.
        onClearAll?.();
        close();
      }}>
      {text('clear_all', 'Clear All')}
    </ButtonV2>
  );
  const listHeader = (
    <View style={styles.header}>
      <BalancedRow start={<BackArrowButton onPress={close} />} end={clearAll}>
        <CustomText type="H5" line={1} textAlign="center" accessibilityRole="header">
          {title}
        </CustomText>
        <CustomText type="P3" textAlign="center" color={colors.TextUnselected}>
          {missingText(text, itemCount)}
        </CustomText>
      </BalancedRow>
    </View>
  );
  // Called without a row by the back button: this clears the choice, which also cancels a
  // suggestion request under way, and returns to the list.
  const showSimilar = (row?: MissingRow) => {
    setChosen(row);
    setMode(row ? 'similar' : 'list');
  };

  // The key needs the reason too, as a basket may have one card for each reason. The card reports
  // just a product id, so `basket_id` is added here for the store.
  return (
    <Sheet
      isOpen={mode !== 'closed'}
      onClose={close}
      label={title}
      height={SCREEN_HEIGHT * 0.95}
      header={
        mode === 'similar' ? (
          <SimilarHeader onBack={() => showSimilar()} onClose={close} />
        ) : (
          listHeader
        )
      }>
      {mode === 'similar' ? (
        <SheetList {...flatListProps} />
      ) : (
        <SheetScroll contentContainerStyle={styles.groups}>
          {cartData.map(({basket_id, reasonLabel, items, ...vendor}) => (
            <MissingItemCard
              key={`${basket_id} ${reasonLabel}`}
              item={{...vendor, items: items.map(({product}) => missingRowOf(product))}}
              description={reasonLabel}
              onItemPress={openRow}
              onDeleteItem={product_id => dispatch(removeUnavailableItem({basket_id, product_id}))}
              onCallSimilar={showSimilar}
            />
          ))}
        </SheetScroll>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  header: {paddingHorizontal: wp(16), paddingBottom: hp(12)},
  groups: {gap: hp(12), paddingHorizontal: wp(16), paddingBottom: hp(40)},
});
