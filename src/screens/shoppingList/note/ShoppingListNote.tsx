import {ButtonPrimary, semanticSpacing, typography} from '@brevant/design-system';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {BarButton} from '@/components/headers/BarButton';
import Loader from '@/components/Loader';
import {Page} from '@/components/Page';
import {TokenText} from '@/components/TokenText';
import {isRTL} from '@/device/direction';
import {useResizingWindow} from '@/device/softInputMode';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {useBottomRoom} from '@/screens/shoppingList/pieces/frame';
import {useImageUpload} from '@/screens/shoppingList/shared/useImageUpload';
import {
  FOCUSED_KEYWORD_INDEX,
  useShoppingListContext,
} from '@/screens/shoppingList/ShoppingListContext';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {selectPlatformId} from '@/store/platform/platformSlice';
import {selectKeywords} from '@/store/shoppingList/selectors';

import {NoteKeywordRow, NUMBER_WIDTH} from './NoteKeywordRow';
import {useShoppingListNote} from './useShoppingListNote';

const {layout} = semanticSpacing;
const KEYBOARD_GONE_MS = 300;

/** The list as a numbered note: each line is searched as soon as it is entered. */
export default function ShoppingListNote() {
  const text = useText();
  const isPresent = usePresence();
  const paddingBottom = useBottomRoom();
  const keywords = useAppSelector(selectKeywords);
  const {focusedKeywordIndex} = useShoppingListContext();
  const {handleOnUploadImg, isProcessing} = useImageUpload();
  const {inputRef, scrollViewRef, ...note} = useShoppingListNote();
  useResizingWindow();

  const platform_id = useAppSelector(selectPlatformId);
  useEffect(() => {
    AnalyticService.recordEvent('shopping_list_create_started', null, {platform_id});
  }, [platform_id]);

  function addFromPhoto() {
    note.selectRow(null);
    setTimeout(() => isPresent() && void handleOnUploadImg(), KEYBOARD_GONE_MS);
  }

  const typing = {draft: note.draft, onChangeDraft: note.setDraft, onSubmit: note.handleSubmit};
  const example = text('product_name_eg_milk', 'Product name (e.g. Milk)');
  return (
    <Page
      isWhite
      title={text('shopping_list', 'Shopping List')}
      action={
        <BarButton
          iconName="camera-line"
          label={text('upload_an_image', 'Upload an image')}
          onPress={addFromPhoto}
        />
      }>
      <ScrollView
        ref={scrollViewRef}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="none">
        {keywords.map((keyword, place) => (
          <NoteKeywordRow
            key={`${keyword}-${place}`}
            ref={inputRef}
            {...typing}
            index={place + 1}
            value={keyword}
            placeholder={keyword}
            focused={focusedKeywordIndex === keyword}
            onSelect={() => note.selectRow(keyword)}
            onClear={() => note.handleRemoveKeyword(keyword)}
          />
        ))}
        <NoteKeywordRow
          ref={inputRef}
          {...typing}
          index={note.inputIndex}
          value={example}
          placeholder={example}
          placeholderTextColor="text/tertiary"
          focused={focusedKeywordIndex === FOCUSED_KEYWORD_INDEX}
          showClearButton={focusedKeywordIndex === FOCUSED_KEYWORD_INDEX && note.draft !== ''}
          onSelect={() => note.selectRow(FOCUSED_KEYWORD_INDEX)}
          onClear={note.clearDraft}
        />
        {keywords.length === 0 && (
          <TokenText type={typography.caption.regular} color="text/secondary" style={styles.hint}>
            {text(
              'type_your_shopping_list_press_enter',
              'Type your shopping list.\nPress Enter to add a new item.',
            )}
          </TokenText>
        )}
      </ScrollView>
      <View style={[styles.dock, {paddingBottom}]}>
        <ButtonPrimary
          fullWidth
          arabic={isRTL()}
          label={text('find_products', 'Find Products')}
          onPress={note.handleSave}
        />
      </View>
      {isProcessing && <Loader />}
    </Page>
  );
}

const styles = StyleSheet.create({
  hint: {marginStart: NUMBER_WIDTH, marginTop: layout.s},
  dock: {padding: layout.s},
});
