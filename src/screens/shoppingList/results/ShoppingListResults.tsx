import {ButtonPrimary, Divider} from '@brevant/design-system';
import {StackActions, useNavigation} from '@react-navigation/native';
import {useState} from 'react';

import {BarButton} from '@/components/headers/BarButton';
import {List} from '@/components/List';
import {Page} from '@/components/Page';
import {isRTL} from '@/device/direction';
import {useGo} from '@/hooks/useGo';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {Dock, EmptyLine} from '@/screens/shoppingList/pieces/frame';
import {SaveListPopUp} from '@/screens/shoppingList/pieces/SaveListPopUp';
import {useOPSettings} from '@/screens/shoppingList/shared/useOPSettings';
import {
  FOCUSED_KEYWORD_INDEX,
  type FocusedRow,
  useShoppingListContext,
} from '@/screens/shoppingList/ShoppingListContext';
import {useListVendor} from '@/screens/shoppingList/useListVendor';
import {useShoppingList} from '@/screens/shoppingList/useShoppingList';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {addKeywordAndSearchProducts} from '@/store/shoppingList/keywordSearch';
import {selectAllResults, selectIsFetching, selectTotal} from '@/store/shoppingList/selectors';

import {ResultSection} from './ResultSection';

/** One rail of products for each keyword of the note. */
export default function ShoppingListResults() {
  const text = useText();
  const go = useGo();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const gate = useSignInGate();
  const {isSaveFeatureEnabled} = useOPSettings();
  const {vendorId, setFocusedKeywordIndex} = useShoppingListContext();
  const sections = useAppSelector(selectAllResults);
  const hasPicks = useAppSelector(state => selectTotal(state) > 0);
  /** Saving empties the results while the saved list is still opening. */
  const [isSaved, setSaved] = useState(false);
  const isAdding = useAppSelector(selectIsFetching);
  const {saveListPopUpRef, onSave, onUpdate, listId, ...picking} = useShoppingList({
    onSaved: () => setSaved(true),
  });
  const {vendor, stripRoom, complete, handleOnIncrement} = useListVendor(
    vendorId,
    sections.flatMap(({results}) => results)[0],
  );

  function openNote(row: FocusedRow) {
    setFocusedKeywordIndex(row);
    navigation.dispatch(StackActions.push('ShoppingListNote'));
  }

  function seeAll(keyword: string) {
    if (vendorId) {
      const search = {vendor_id: vendorId, pageTitle: keyword, keyword, fromShoppingList: true};
      go('Common', 'ProductSearch', search);
    }
  }

  const searchAgain = (search: string) =>
    void dispatch(addKeywordAndSearchProducts({search, vendor_id: vendorId}));

  function save() {
    if (!gate()) {
      return;
    }
    if (listId === null) {
      saveListPopUpRef.current?.open();
    } else {
      void onUpdate();
    }
  }

  return (
    <Page
      isWhite
      title={text('pick_your_products', 'Pick your products')}
      action={
        <BarButton
          iconName="add-line"
          label={text('lists_add_product', 'Add product')}
          onPress={() => openNote(FOCUSED_KEYWORD_INDEX)}
        />
      }>
      <List
        data={sections}
        recycle={false}
        estimatedItemSize={260}
        keyExtractor={({id}) => id}
        contentContainerStyle={{paddingBottom: (isSaveFeatureEnabled ? 168 : 128) + stripRoom}}
        ListEmptyComponent={
          isSaved ? null : (
            <EmptyLine>{text('lists_empty', 'There is nothing on this list yet')}</EmptyLine>
          )
        }
        renderItem={({item: {id, results, hasFailed}, index}) => (
          <>
            {index > 0 && <Divider />}
            <ResultSection
              {...picking}
              title={id}
              products={complete(results)}
              position={index + 1}
              hasFailed={hasFailed}
              onRetryPress={() => searchAgain(id)}
              onEditPress={() => openNote(id)}
              onSeeAllPress={() => seeAll(id)}
              onAddPress={product => void handleOnIncrement(product)}
            />
          </>
        )}
      />
      <Dock
        cart={
          <ProgressCart overlay VendorDetails={vendor} onPress={() => go('Common', 'Basket')} />
        }>
        {isSaveFeatureEnabled && (
          <ButtonPrimary
            fullWidth
            arabic={isRTL()}
            label={text('save_shopping_list', 'Save shopping list')}
            disabled={!hasPicks}
            loading={isAdding}
            onPress={save}
          />
        )}
      </Dock>
      <SaveListPopUp ref={saveListPopUpRef} onSave={onSave} />
    </Page>
  );
}
