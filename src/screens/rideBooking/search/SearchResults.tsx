import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {SectionCard} from '@/components/SectionCard';
import {StateBlock} from '@/components/StateBlock';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {hp, wp} from '@/utils/sizing';

import {foundPlace} from './addressLists';
import {RenderAddressList} from './RenderAddressList';

/** What was found for the typed text. */
export function SearchResults() {
  const text = useText();
  const {searchSuggestionList} = useAppSelector(selectRideBooking);
  return searchSuggestionList.length > 0 ? (
    <RenderAddressList
      title={text('search_results', 'Search Results')}
      data={searchSuggestionList.map(foundPlace)}
      showDefault={false}
    />
  ) : (
    <>
      <StateBlock
        icon="search-line"
        title={text('ride_nothing_found', 'No place found')}
        message={text('ride_search_otherwise', 'Try another name, or set the place on the map.')}
      />
      <RenderAddressList />
    </>
  );
}

export const SearchBones = () => (
  <SectionCard>
    {[0, 1, 2].map(place => (
      <View key={place} style={styles.row}>
        <Bone width={wp(40)} height={wp(40)} />
        <Bone width="70%" height={hp(12)} />
      </View>
    ))}
  </SectionCard>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), paddingVertical: hp(10)},
});
