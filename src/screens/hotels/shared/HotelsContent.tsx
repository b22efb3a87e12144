import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {type ScrollView, StyleSheet, View} from 'react-native';

import {PageScroll} from '@/components/PageBody';
import {haptic} from '@/device/haptics';
import {useIsSeen} from '@/hooks/useIsSeen';
import type {Destination} from '@/records/hotel';
import {ExploreItemSkeleton} from '@/screens/hotels/search/ExploreItem';
import {ExploreList} from '@/screens/hotels/search/ExploreList';
import {HotelRecentSearchList} from '@/screens/hotels/search/HotelRecentSearchList';
import {HotelSearchForm} from '@/screens/hotels/search/HotelSearchForm';
import {useCurrentCity} from '@/screens/hotels/search/useCurrentCity';
import {useRecommendations} from '@/screens/hotels/search/useRecommendations';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  clearPastSearches,
  selectHotelBooking,
  setAutoPopupDateSelection,
  setSelectedSuggestion,
} from '@/store/hotelBooking/hotelBookingSlice';
import {loadHotelSearches} from '@/store/hotelBooking/storedSearches';

/** Where a search for a hotel starts: the form, what was searched before, and where others stay. */
export function HotelsContent({subView = false}: {subView?: boolean}) {
  const dispatch = useAppDispatch();
  const page = useRef<ScrollView>(null);
  const {recommendations, recommendationsLoading} = useAppSelector(selectHotelBooking);
  const {propose} = useCurrentCity();
  useRecommendations();
  useEffect(() => void dispatch(loadHotelSearches()), [dispatch]);

  // The page may have been left open overnight.
  const isSeen = useIsSeen();
  useEffect(() => {
    if (isSeen) {
      dispatch(clearPastSearches());
    }
  }, [dispatch, isSeen]);

  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(() => void propose());
  useEffect(() => {
    if (isFocused) {
      onFocus();
    }
  }, [isFocused]);

  const choose = (found: Destination) => {
    haptic('impactLight');
    dispatch(setSelectedSuggestion(found));
    dispatch(setAutoPopupDateSelection(true));
    page.current?.scrollTo({y: 0, animated: true});
  };
  return (
    <PageScroll ref={page}>
      <HotelSearchForm subView={subView} />
      <HotelRecentSearchList />
      {recommendations.map(section => (
        <ExploreList key={section.title} item={section} handleOnPress={choose} />
      ))}
      {recommendations.length === 0 && recommendationsLoading && (
        <View style={styles.bones}>
          {[1, 2, 3, 4].map(card => (
            <ExploreItemSkeleton key={card} />
          ))}
        </View>
      )}
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  bones: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
});
