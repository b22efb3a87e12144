/*
 * Shows a searchable list of countries inside a sheet page. The search text is the only state
 * here; each render filters COUNTRIES with it, and a tapped cell hands its country to onSelect.
 * Selecting does not close the sheet by itself: that is left to the caller, while the cross calls
 * close directly. The list is the one of the bottom sheet library, so that scrolling and the
 * sheet's gestures work together.
 */
import {BottomSheetFlatList} from '@gorhom/bottom-sheet';
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {FixedText} from '../../components/base/FixedText';
import {ButtonIconSecondary} from '../../components/button/ButtonIconSecondary';
import {Cell} from '../../components/cell/Cell';
import type {FieldHandle} from '../../components/input/fieldHandle';
import {SearchField} from '../../components/input/SearchField';
import {Cross} from '../../icons/Cross';
import type {ColorTable} from '../../tokens/colors';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {SheetPage} from '../sheets/SheetPage';
import {copy, resolveCopy} from './copy';
import {COUNTRIES, type Country, filterCountries} from './countries';
import {CountryFlagImage} from './CountryFlagImage';

type CountryCodeScreenProps = {
  c: ColorTable;
  arabic: boolean;
  onSelect: (country: Country) => void;
  close: () => void;
  /** The search takes the focus whenever this turns true. */
  opened: boolean;
};

export function CountryCodeScreen({c, arabic, onSelect, close, opened}: CountryCodeScreenProps) {
  // Pads the end of the list, so that the last country can be scrolled clear of the bottom safe
  // area.
  const {bottom} = useSafeAreaInsets();
  const search = useRef<FieldHandle>(null);
  // What the sheet is handed from outside arrives late, and quick typing would lose letters.
  const [query, setQuery] = useState('');
  // Decides which name a cell shows; the search matches names in both languages either way.
  const locale = arabic ? 'ar' : 'en';
  const texts = resolveCopy(copy.countryPicker, locale);

  // Taps persist as "handled" so that the first tap on a cell selects it while the keyboard is up,
  // instead of only hiding the keyboard. Dragging the list does hide it. An empty query lists all
  // countries, so the empty text shows only after a search without a match.
  return (
    <SheetPage c={c} opened={opened} field={search}>
      <View style={styles.header}>
        <ButtonIconSecondary
          size="md"
          icon={<Cross />}
          accessibilityLabel={texts.close}
          onPress={close}
        />
        <SearchField
          ref={search}
          value={query}
          onChangeText={setQuery}
          placeholder={texts.searchPlaceholder}
          arabic={arabic}
          style={styles.search}
        />
      </View>
      <BottomSheetFlatList
        data={filterCountries(COUNTRIES, query)}
        keyExtractor={country => country.iso2}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{paddingBottom: bottom}}
        renderItem={({item}) => (
          <Cell
            label={arabic ? item.nameAr : item.nameEn}
            // The mark keeps the plus before the digits among Arabic texts.
            value={`\u200e${item.dialCode}`}
            showCaption={false}
            showTrailIcon={false}
            separator={false}
            leadTint={false}
            leadIcon={<CountryFlagImage source={item.flag} />}
            arabic={arabic}
            onPress={() => onSelect(item)}
          />
        )}
        ListEmptyComponent={
          <FixedText
            style={[
              typography.bodyM.regular[locale],
              styles.noResults,
              {color: c['text/secondary']},
            ]}>
            {texts.noResults}
          </FixedText>
        }
      />
    </SheetPage>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: semanticSpacing.component.xs,
    padding: semanticSpacing.layout.s,
  },
  search: {flex: 1},
  noResults: {textAlign: 'center', paddingTop: semanticSpacing.layout.l},
});
