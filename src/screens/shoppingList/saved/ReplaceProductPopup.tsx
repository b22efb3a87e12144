import {semanticSize, semanticSpacing, Spinner} from '@brevant/design-system';
import {type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {useSnackbar} from '@/components/feedback';
import {LoadFailure} from '@/components/LoadStates';
import {SheetList} from '@/components/sheet/SheetList';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {useLoad} from '@/hooks/useLoad';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {Product} from '@/records/product';
import type {ShoppingList, ShoppingListEntry} from '@/records/shoppingList';
import {EmptyLine, useBottomRoom} from '@/screens/shoppingList/pieces/frame';
import {ListSheet, TALL_SHEET} from '@/screens/shoppingList/pieces/ListSheet';
import {PickButton} from '@/screens/shoppingList/pieces/PickButton';
import {replyText} from '@/services/api/replyText';
import {ProductCardWithCounter} from '@/shop/productCard/ProductCardWithCounter';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectInViewShoppingListItemsIds,
  selectSimilarProducts,
} from '@/store/shoppingList/selectors';
import {findSimilarProducts, updateShoppingList} from '@/store/shoppingList/shoppingListRequests';
import {clearSimilarProducts} from '@/store/shoppingList/shoppingListSlice';

import {ROW_HEIGHT} from './EntryRow';

const {layout} = semanticSpacing;

export type ReplaceHandle = {open: (entry: ShoppingListEntry) => void; close: () => void};

type Props = {ref: Ref<ReplaceHandle>; shoppingListId?: ShoppingList['id']};

/** Offers what else the vendor has for an entry's keyword, and puts the choice in its place. */
export function ReplaceProductPopup({ref, shoppingListId}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {openToast} = useSnackbar();
  const {send} = useSend();
  const [entry, setEntry] = useState<ShoppingListEntry>();
  const close = () => setEntry(undefined);
  useImperativeHandle(ref, () => ({open: setEntry, close}));

  function replaceBy({id}: Product) {
    close();
    if (!entry?.search_term || !shoppingListId) {
      return;
    }
    const change = updateShoppingList({
      shopping_list_id: shoppingListId,
      action: 'replace',
      remove_item_ids: [entry.product_id ?? entry.product.id],
      items: [{product_id: id, search_term: entry.search_term}],
    });
    void send({
      request: () => dispatch(change).unwrap(),
      onDone: () =>
        openToast({type: 'positive', title: text('product_replaced', 'Product Replaced')}),
      onFailed: (_, error) =>
        openToast({
          type: 'negative',
          title: replyText(error, text('lists_replace_failed', 'Failed to replace product')),
        }),
    });
  }

  return (
    <ListSheet
      title={text('similar_items') || text('similar_products', 'Similar Items')}
      isOpen={entry !== undefined}
      onClose={close}
      height={TALL_SHEET}
      scrolls={false}>
      {entry && <SimilarProducts key={entry.product.id} entry={entry} onChoose={replaceBy} />}
    </ListSheet>
  );
}

type SimilarProps = {entry: ShoppingListEntry; onChoose: (product: Product) => void};

/** Its search and its products go with it, so one entry's answer never stands under another. */
function SimilarProducts({entry: {search_term: search, product}, onChoose}: SimilarProps) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {colors} = useDesignSystem();
  const paddingBottom = useBottomRoom();
  const products = useAppSelector(selectSimilarProducts);
  const listed = useAppSelector(selectInViewShoppingListItemsIds);
  const {status, failure, retry} = useLoad(
    async signal =>
      search &&
      dispatch(findSimilarProducts({search, vendor_id: product.vendor_id}, {signal})).unwrap(),
  );
  useEffect(() => () => void dispatch(clearSimilarProducts()), [dispatch]);

  if (status === 'failed') {
    return <LoadFailure message={failure} onRetry={retry} />;
  }
  return (
    <SheetList
      data={products}
      gap={layout.s}
      estimatedItemSize={ROW_HEIGHT}
      keyExtractor={({id}) => String(id)}
      contentContainerStyle={{paddingHorizontal: layout.s, paddingBottom}}
      ListEmptyComponent={
        status === 'loading' ? (
          <View style={styles.waiting}>
            <Spinner size={semanticSize.icon.m} color={colors['text/base']} />
          </View>
        ) : (
          <EmptyLine>{text('no_similar_products', 'No similar products found')}</EmptyLine>
        )
      }
      renderItem={({item}) => (
        <ProductCardWithCounter
          useDefaultTheme
          item={item}
          columns={1}
          height={ROW_HEIGHT}
          onPress={listed.includes(item.id) ? undefined : onChoose}
          CustomCounter={
            <PickButton
              state={listed.includes(item.id) ? 'listed' : 'open'}
              label={`${text('lists_replace', 'Replace')}, ${item.name_english}`}
              onPress={() => onChoose(item)}
            />
          }
        />
      )}
    />
  );
}

const styles = StyleSheet.create({waiting: {alignItems: 'center', padding: layout.xl}});
