import {Spinner} from '@brevant/design-system';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {NothingHere} from '@/components/EmptyScreen';
import {LoadFailure} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import type {Hotel} from '@/records/hotel';
import {useStayWords} from '@/screens/hotels/rooms/useStayWords';
import {stayText} from '@/screens/hotels/search/stayDays';
import {SoldOutModal} from '@/screens/hotels/shared/SoldOutModal';
import {useOpenHotel} from '@/screens/hotels/shared/useOpenHotel';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  clearPastSearches,
  hotelIdOf,
  selectHotelBooking,
  setIsSoldOutModal,
} from '@/store/hotelBooking/hotelBookingSlice';
import {hp, wp} from '@/utils/sizing';

import {HotelBones} from './HotelBones';
import {HotelFilters} from './HotelFilters';
import {HotelItem} from './HotelItem';
import {HotelNameSearch} from './HotelNameSearch';
import {HotelSearchLoading} from './HotelSearchLoading';
import {useHotelList} from './useHotelList';

/** The results of a search. */
export default function HotelList() {
  const text = useText();
  const dispatch = useAppDispatch();
  const go = useGo();
  const openHotel = useOpenHotel();
  const booking = useAppSelector(selectHotelBooking);
  const {noteOf, guestsOf} = useStayWords();
  const {load, hotels, totalCount, isOpening, loadMore} = useHotelList();
  const note = noteOf(booking);

  // A list left open overnight must not offer yesterday's stay.
  const isSeen = useIsSeen();
  useEffect(() => {
    if (isSeen) {
      dispatch(clearPastSearches());
    }
  }, [dispatch, isSeen]);

  const open = (hotel: Hotel) => {
    if (hotel.soldOut) {
      haptic('impactLight');
      dispatch(setIsSoldOutModal({hotelDetails: hotel, modal: true}));
    } else {
      void openHotel(hotel);
    }
  };

  const renderResults = () => {
    if (isOpening) {
      return <HotelSearchLoading />;
    }
    if (hotels.length > 0) {
      return (
        <PageList
          data={hotels}
          keyExtractor={hotelIdOf}
          estimatedItemSize={hp(330)}
          renderItem={({item}) => <HotelItem item={item} note={note} onPress={open} />}
          ListHeaderComponent={
            <View style={styles.count}>
              <CustomText type="P2_MEDIUM" color={colors.TextUnselected}>
                {text('hotel_found', 'Hotels found: [COUNT]').replace(
                  '[COUNT]',
                  String(totalCount),
                )}
              </CustomText>
            </View>
          }
          ListFooterComponent={
            <View style={styles.more}>
              {load.status === 'loading' && <Spinner size={24} color={colors.primary} />}
              {load.status === 'failed' && (
                <ButtonV2 variant="secondary" size="medium" onPress={load.retry}>
                  {text('retry', 'Try again')}
                </ButtonV2>
              )}
            </View>
          }
          onEndReached={loadMore}
          onEndReachedThreshold={0.5}
          testID="hotel_list"
        />
      );
    }
    if (load.status === 'loading') {
      return <HotelBones />;
    }
    return load.status === 'failed' ? (
      <LoadFailure message={load.failure} onRetry={load.retry} />
    ) : (
      <NothingHere
        icon="hotel-bed-line"
        title={text('hotel_none_title', 'No hotel fits')}
        message={text(
          'hotel_none_text',
          'Try another name, take away a filter, or choose other dates.',
        )}
      />
    );
  };

  return (
    <>
      <Page
        title={booking.selectedSuggestion.title || text('hotel_search_title', 'Hotels')}
        subtitle={[stayText(booking), guestsOf(booking)].join(' · ')}
        underBar={
          <>
            <HotelNameSearch />
            <HotelFilters />
          </>
        }>
        {renderResults()}
        {hotels.length > 0 && (
          <View style={styles.floating}>
            <ButtonV2
              size="medium"
              icon="map-pin-line"
              onPress={() => {
                haptic('impactLight');
                go('Common', 'HotelMapView');
              }}
              style={shadows.floating}>
              {text('hotel_map', 'Map')}
            </ButtonV2>
          </View>
        )}
      </Page>
      <SoldOutModal />
    </>
  );
}

const styles = StyleSheet.create({
  count: {paddingHorizontal: wp(4), paddingBottom: hp(8)},
  /** As high with the spinner as with its button, and clear of the button that floats over the end. */
  more: {alignItems: 'center', minHeight: 56 + hp(64), paddingBottom: hp(64)},
  floating: {
    position: 'absolute',
    bottom: hp(24),
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
