import {type RouteProp, useRoute} from '@react-navigation/native';
import {useRef} from 'react';
import {KeyboardAvoidingView, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import TopNavBarV2 from '@/components/headers/TopNavBarV2';
import {colors} from '@/constants/palette';
import {useIsKeyboardOpen} from '@/hooks/useIsKeyboardOpen';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';
import {hp, wp} from '@/utils/sizing';

import {Card, InputCard} from './Card';
import {useGroceryNotepad} from './useGroceryNotepad';

/** Until the new card has been laid out. */
const SETTLED_MS = 100;

/** The notepad that stands in where the saved shopping lists are off: one product name a line. */
export default function GroceryShoppingList() {
  const {params} = useRoute<RouteProp<CommonParams, 'GROCERY_SHOPPING_LIST'>>();
  const text = useText();
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, hp(12));
  const isKeyboardShown = useIsKeyboardOpen();
  const {keywords, value, setValue, ...notepad} = useGroceryNotepad(params);
  const list = useRef<ScrollView>(null);
  const hasKeywords = keywords.length > 0;

  function enter() {
    if (notepad.enter()) {
      setTimeout(() => list.current?.scrollToEnd({animated: true}), SETTLED_MS);
    }
  }

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <TopNavBarV2
        isBackEnabled
        enableShadow
        title={text('add_your_list', 'Add your List')}
        PrefixElement={
          isKeyboardShown && (hasKeywords || value !== '') ? (
            <ButtonV2 size="small" variant="secondary" onPress={notepad.finish}>
              {text('done', 'Done')}
            </ButtonV2>
          ) : null
        }
      />
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps={hasKeywords ? 'handled' : 'always'}
        keyboardDismissMode={hasKeywords ? 'interactive' : 'none'}
        contentContainerStyle={styles.inset}>
        {keywords.map((keyword, place) => (
          <Card
            key={keyword}
            number={place + 1}
            keyword={keyword}
            onDelete={() => notepad.remove(place)}
          />
        ))}
        <InputCard
          number={keywords.length + 1}
          value={value}
          onChange={setValue}
          onSubmit={enter}
        />
      </ScrollView>
      {hasKeywords && (
        <View style={[styles.inset, {paddingBottom}]}>
          <ButtonV2 onPress={notepad.findProducts}>
            {text('find_products', 'Find Products')}
          </ButtonV2>
        </View>
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.white},
  inset: {paddingHorizontal: wp(16), paddingTop: hp(12)},
});
