import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {type ScrollView, StyleSheet, View} from 'react-native';

import {Page} from '@/components/Page';
import {PageScroll} from '@/components/PageBody';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Destination} from '@/records/hotel';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  clearPastSearches,
  selectHotelBooking,
  setAutoPopupDateSelection,
  setSelectedSuggestion,
} from '@/store/hotelBooking/hotelBookingSlice';
import {loadHotelSearches} from '@/store/hotelBooking/storedSearches';

import {ExploreItemSkeleton} from './ExploreItem';
import {ExploreList} from './ExploreList';
import {HotelRecentSearchList} from './HotelRecentSearchList';
import {HotelSearchForm} from './HotelSearchForm';
import {HotelTabs} from './HotelTabs';
import {useCurrentCity} from './useCurrentCity';
import {useRecommendations} from './useRecommendations';

/** Where a search for a hotel starts. */
export default function HotelSearch() {
  const text = useText();
  const dispatch = useAppDispatch();
  const page = useRef<ScrollView>(null);
  const {recommendations, recommendationsLoading} = useAppSelector(selectHotelBooking);
  const {propose} = useCurrentCity();
  useRecommendations();
  useEffect(() => void dispatch(loadHotelSearches()), [dispatch]);

  // The page may have been left open overnight.
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(() => {
    dispatch(clearPastSearches());
    void propose();
  });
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
    <Page title={text('hotel_search_title', 'Hotels')} underBar={<HotelTabs />}>
      <PageScroll ref={page}>
        <HotelSearchForm />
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
    </Page>
  );
}

const styles = StyleSheet.create({
  bones: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
});
