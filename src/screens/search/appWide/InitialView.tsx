import {ScrollView, StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {LoadFailure} from '@/components/LoadStates';
import {RowBoundary} from '@/components/RowBoundary';
import {colors} from '@/constants/palette';
import {dragClosesKeyboard} from '@/device/keys';
import type {useLoad} from '@/hooks/useLoad';
import {RecentSearches} from '@/screens/search/RecentSearches';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {forgetSearch, selectRecentTerms} from '@/store/search/recentSearches';
import {selectSearch} from '@/store/search/searchSlice';
import {wp} from '@/utils/sizing';

import {SearchTermItem} from './SearchTermItem';

type Props = {
  load: ReturnType<typeof useLoad>;
  isLanding: boolean;
  onChoose: (text: string, position: number, isSearchTerm?: boolean) => void;
};

/** What can be tapped before anything is typed. */
export function InitialView({load, isLanding, onChoose}: Props) {
  const dispatch = useAppDispatch();
  const recent = useAppSelector(state => selectRecentTerms(state, isLanding)) ?? [];
  const blocks = useAppSelector(state => selectSearch(state).search_terms) ?? [];
  return (
    <ScrollView
      {...dragClosesKeyboard}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}>
      <RecentSearches
        terms={recent.map(({search_text}) => search_text)}
        onSearch={onChoose}
        onForget={term => dispatch(forgetSearch(term, isLanding))}
      />
      {load.status === 'loading' &&
        [1, 2, 3].map(block => (
          <View key={block} style={styles.bone}>
            <Bone width="100%" height={wp(160)} radius={wp(24)} color={colors.white} />
          </View>
        ))}
      {load.status === 'failed' && <LoadFailure message={load.failure} onRetry={load.retry} />}
      {blocks.map(({title, items, design_type}, index) => (
        <RowBoundary key={index}>
          <SearchTermItem
            Header={title}
            items={items}
            designType={design_type}
            isLanding={isLanding}
            onPress={(name, position) => onChoose(name, position, true)}
          />
        </RowBoundary>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, paddingBottom: wp(100)},
  bone: {marginBottom: 4},
});
