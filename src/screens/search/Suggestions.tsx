import {Keyboard, Pressable, ScrollView, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {SectionCard} from '@/components/SectionCard';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {dragClosesKeyboard} from '@/device/keys';
import {useText} from '@/hooks/useText';
import {searchForWord, type Suggestion} from '@/records/search';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectRecentTerms} from '@/store/search/recentSearches';
import {selectSearch, updateSearchSuggestions} from '@/store/search/searchSlice';
import {searchable} from '@/utils/searchable';

import {SearchPageImages} from './SearchPageImages';

type Row = Suggestion & {isRecent?: boolean};

const RECENT_ROWS = 3;

type RowProps = {row: Row; isLast: boolean; onPress: () => void};

function RenderSuggestions({row, isLast, onPress}: RowProps) {
  const text = useText();
  const shown = row.empty_word
    ? text('search_for_word', row.empty_word).replace('[WORD]', () => row.suggestion)
    : row.suggestion;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.row, !isLast && styles.divided]}>
      <View style={styles.holder}>
        {row.isRecent ? (
          <Icon name="restart-line" size={20} color={colors.TextUnselected} />
        ) : (
          <SearchPageImages.SuggestionSearchIcon />
        )}
      </View>
      <View style={styles.words}>
        <CustomText type="P1_MEDIUM" color="#3E3E3E" lineHeight={24} line={2}>
          {shown}
        </CustomText>
      </View>
      {!row.empty_word && (
        <Icon name={isRTL() ? 'chevron-left' : 'chevron-right'} size={18} color={colors.graphic} />
      )}
    </Pressable>
  );
}

type Props = {
  /** Recent terms show only if they hold it. */
  search_Text: string;
  /** Takes the recent terms of the global search, not those of the current vertical. */
  isLanding?: boolean;
  /** The host writes the text into its field and searches it. */
  filterVendorBySearch: (text: string, position: number) => void;
};

/** What opens under a search field while the customer types: recent terms, then the back end's. */
export function Suggestions({search_Text, isLanding = false, filterVendorBySearch}: Props) {
  const dispatch = useAppDispatch();
  const recent = useAppSelector(state => selectRecentTerms(state, isLanding)) ?? [];
  const suggested = useAppSelector(state => selectSearch(state).searchSuggestions);
  const rows: Row[] = [
    ...recent
      .filter(({search_text}) => searchable(search_text).includes(searchable(search_Text)))
      .slice(0, RECENT_ROWS)
      .map(({search_text}) => ({suggestion: search_text, isRecent: true})),
    // Without suggestions the typed text itself can be tapped; the store's entry may name an earlier one.
    ...(suggested.some(({empty_word}) => !empty_word) ? suggested : [searchForWord(search_Text)]),
  ];

  function choose({suggestion}: Row, position: number) {
    haptic('impactLight');
    Keyboard.dismiss();
    dispatch(updateSearchSuggestions([]));
    filterVendorBySearch(suggestion, position);
  }

  return (
    <ScrollView {...dragClosesKeyboard} keyboardShouldPersistTaps="handled">
      <SectionCard style={styles.card}>
        {rows.map((row, index) => (
          <RenderSuggestions
            key={index}
            row={row}
            isLast={index === rows.length - 1}
            onPress={() => choose(row, index)}
          />
        ))}
      </SectionCard>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: {marginTop: 4, paddingVertical: 4},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10},
  divided: {borderBottomWidth: 1, borderBottomColor: 'rgba(0, 0, 0, 0.1)'},
  holder: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.ListItemBG,
  },
  words: {flex: 1, alignItems: 'flex-start'},
});
