import {Keyboard, StyleSheet, View} from 'react-native';

import {FilterChip} from '@/components/chips/FilterChip';
import {List} from '@/components/List';
import {haptic} from '@/device/haptics';
import {type SearchTerm, TermDesign} from '@/records/search';
import {CuisineItem} from '@/screens/platform/shared/controls/CuisineItem';
import {SearchSection} from '@/screens/search/SearchSection';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

type Props = {
  Header: string;
  items: SearchTerm[];
  designType?: TermDesign;
  isLanding: boolean;
  onPress: (name: string, index: number) => void;
};

const CELL = wp(84);

/** One block of cuisines or keywords. */
export function SearchTermItem({Header, items, designType, isLanding, onPress}: Props) {
  function renderTerm({id, name_english, image_v2}: SearchTerm, index: number) {
    function press() {
      haptic('impactLight');
      Keyboard.dismiss();
      AnalyticService.recordEvent('Cuisine Clicked', null, {
        'Cuisine Name': name_english,
        'Cuisine ID': id ?? '',
        'Click From': isLanding ? 'Landing Search' : 'Platform Search',
        'Search Position': index + 1,
      });
      onPress(name_english, index);
    }
    return image_v2 ? (
      <CuisineItem
        key={index}
        text={name_english}
        image={image_v2}
        onPress={press}
        style={styles.cell}
      />
    ) : (
      <FilterChip key={index} isQuiet label={name_english} onPress={press} />
    );
  }

  if (items.length === 0) {
    return null;
  }
  return (
    <SearchSection title={Header}>
      {designType === TermDesign.WRAPPED ? (
        <View style={styles.wrapped}>{items.map(renderTerm)}</View>
      ) : (
        <List
          horizontal
          data={items}
          keyExtractor={(_, index) => String(index)}
          estimatedItemSize={CELL}
          contentContainerStyle={styles.row}
          renderItem={({item, index}) => renderTerm(item, index)}
        />
      )}
    </SearchSection>
  );
}

const styles = StyleSheet.create({
  cell: {width: CELL},
  wrapped: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(8), paddingHorizontal: wp(16)},
  row: {paddingHorizontal: wp(12)},
});
