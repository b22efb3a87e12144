import {semanticSpacing, typography} from '@brevant/design-system';
import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import Loader from '@/components/Loader';
import {Picture} from '@/components/Picture';
import {Reveal} from '@/components/Reveal';
import {TokenText} from '@/components/TokenText';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import type {SheetHandle} from '@/screens/shoppingList/pieces/ListSheet';
import {useImageUpload} from '@/screens/shoppingList/shared/useImageUpload';
import {type InputMethod, useOPSettings} from '@/screens/shoppingList/shared/useOPSettings';
import {
  FOCUSED_KEYWORD_INDEX,
  useShoppingListContext,
} from '@/screens/shoppingList/ShoppingListContext';
import {useListEvents} from '@/screens/shoppingList/useListEvents';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {addKeywordAndSearchProducts} from '@/store/shoppingList/keywordSearch';
import {selectAllLines, selectInViewShoppingList} from '@/store/shoppingList/selectors';
import {clearAll} from '@/store/shoppingList/shoppingListSlice';
import {SCREEN_HEIGHT} from '@/utils/sizing';

import {ActionCard} from './ActionCard';
import {ReorderPopUp} from './ReorderPopUp';

const {layout, section} = semanticSpacing;
/** On a short screen the picture gives way, so that the methods stay in sight. */
const ART = SCREEN_HEIGHT < 640 ? {size: 120, top: layout.s} : {size: 185, top: 54};

/**
 * The panel that begins a new list, in one of the ways that the operator offers. It stays mounted
 * while it is not shown: the saved lists can arrive and take its place in the middle of a method.
 */
export function CreateListPopup({isShown}: {isShown: boolean}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const gate = useSignInGate();
  const record = useListEvents();
  const {findEnabledAction, bannerImg, isSaveFeatureEnabled} = useOPSettings();
  const {initialVendorId, setVendorId, setFocusedKeywordIndex} = useShoppingListContext();
  const {handleOnUploadImg, isProcessing} = useImageUpload();
  const reorderPopUp = useRef<SheetHandle>(null);

  const methods = [
    {method: 'type', icon: 'pencil-line', label: text('type', 'Type')},
    {method: 'photo', icon: 'camera-line', label: text('photo', 'Photo')},
    {method: 'voice', icon: 'mic-line', label: text('voice', 'Voice')},
    {method: 'reorder', icon: 'restart-line', label: text('reorder', 'Reorder')},
  ] as const;

  function run(method: InputMethod, vendor_id: number) {
    record('shopping_list_input_method_selected', {method, is_locked: false});
    const unsaved = selectInViewShoppingList(readState()) ? [] : selectAllLines(readState());
    // Otherwise the picks would be added to the list that was looked at before.
    dispatch(clearAll());
    for (const search of unsaved) {
      void dispatch(addKeywordAndSearchProducts({search, vendor_id}));
    }
    setFocusedKeywordIndex(FOCUSED_KEYWORD_INDEX);
    if (method === 'type') {
      navigation.navigate('ShoppingListNote');
    } else if (method === 'photo') {
      void handleOnUploadImg();
    } else if (method === 'reorder') {
      reorderPopUp.current?.open();
    }
  }

  function begin(method: InputMethod) {
    if (!gate()) {
      return;
    }
    if (initialVendorId) {
      setVendorId(initialVendorId);
      run(method, initialVendorId);
    } else {
      navigation.navigate('ShoppingListVendorSelection', {
        method: vendorId => run(method, vendorId),
      });
    }
  }

  const panel = (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Reveal style={styles.panel}>
        {bannerImg ? <Picture source={bannerImg} resizeMode="contain" style={styles.art} /> : null}
        <TokenText type={typography.title.page} isCentred accessibilityRole="header">
          {isSaveFeatureEnabled
            ? text('new_shopping_list', 'New shopping list')
            : text('shopping_list', 'Shopping list')}
        </TokenText>
        <TokenText type={typography.bodyM.regular} color="text/secondary" isCentred>
          {isSaveFeatureEnabled
            ? text(
                'shopping_list_description',
                'Create a list, compare availability across stores, and get what you need',
              )
            : text(
                'shopping_list_description_no_save',
                'Compare availability across stores, and get what you need',
              )}
        </TokenText>
        <View style={styles.methods}>
          {methods
            .filter(({method}) => findEnabledAction(method))
            .map(({method, icon, label}) => (
              <ActionCard
                key={method}
                label={label}
                icon={<Icon name={icon} />}
                onPress={() => begin(method)}
              />
            ))}
        </View>
      </Reveal>
    </ScrollView>
  );

  return (
    <>
      {isShown && panel}
      <ReorderPopUp ref={reorderPopUp} />
      {isProcessing && <Loader />}
    </>
  );
}

const styles = StyleSheet.create({
  panel: {alignItems: 'center', gap: section.xs, padding: layout.l, paddingTop: ART.top},
  art: {width: ART.size, height: ART.size, marginBottom: section.xs},
  methods: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: section.s,
    marginTop: section.m,
  },
});
