import {StyleSheet} from 'react-native';

import {FilterChip} from '@/components/chips/FilterChip';
import {List} from '@/components/List';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

import {SearchSection} from './SearchSection';

type Props = {
  terms: string[];
  onSearch: (term: string, position: number) => void;
  onForget: (term: string) => void;
};

export function RecentSearches({terms, onSearch, onForget}: Props) {
  const text = useText();
  if (terms.length === 0) {
    return null;
  }
  return (
    <SearchSection title={text('Recent')}>
      <List
        horizontal
        data={terms}
        keyExtractor={term => term}
        gap={wp(8)}
        accessibilityLabel={text('Recent')}
        contentContainerStyle={styles.row}
        renderItem={({item: term, index}) => (
          <FilterChip
            isQuiet
            label={term}
            onPress={() => {
              haptic('impactLight');
              onSearch(term, index);
            }}
            onClear={() => {
              haptic('impactLight');
              onForget(term);
            }}
            clearLabel={`${text('search_forget', 'Remove')}: ${term}`}
            style={styles.chip}
          />
        )}
      />
    </SearchSection>
  );
}

const styles = StyleSheet.create({
  row: {paddingHorizontal: wp(16)},
  chip: {maxWidth: wp(260)},
});
