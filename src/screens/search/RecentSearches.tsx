import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {List} from '@/components/List';
import {colors} from '@/constants/palette';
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
        accessibilityHint="scroll horizontally to see more categories"
        contentContainerStyle={styles.row}
        renderItem={({item: term, index}) => (
          <View style={styles.pill}>
            <Pressable
              accessibilityRole="button"
              style={styles.term}
              onPress={() => {
                haptic('impactLight');
                onSearch(term, index);
              }}>
              <CustomText type="P2_MEDIUM" line={1}>
                {term}
              </CustomText>
            </Pressable>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`${text('search_forget', 'Remove')}: ${term}`}
              style={styles.forget}
              onPress={() => {
                haptic('impactLight');
                onForget(term);
              }}>
              <Icon name="ri-close-line" size={16} color={colors.TextUnselected} />
            </Pressable>
          </View>
        )}
      />
    </SearchSection>
  );
}

const styles = StyleSheet.create({
  row: {paddingHorizontal: wp(16)},
  pill: {
    flexDirection: 'row',
    height: wp(36),
    borderRadius: wp(18),
    backgroundColor: colors.ListItemBG,
  },
  term: {justifyContent: 'center', maxWidth: wp(220), paddingStart: wp(14)},
  forget: {justifyContent: 'center', paddingStart: wp(8), paddingEnd: wp(10)},
});
