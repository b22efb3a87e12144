import {type RouteProp, useIsFocused, useRoute} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {EmptyScreen} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {RetryRow} from '@/components/RetryRow';
import {useRowGuard} from '@/components/secondPress';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';
import type {HotelTabParams} from '@/navigation/verticalParams';
import type {Destination, Hotel} from '@/records/hotel';
import {useHotelFavourites} from '@/screens/hotels/details/useHotelFavourites';
import {HotelItem} from '@/screens/hotels/list/HotelItem';
import {useOpenHotel} from '@/screens/hotels/shared/useOpenHotel';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  hotelIdOf,
  isChosen,
  selectHotelBooking,
  setSelectedSuggestion,
  takeFormStay,
} from '@/store/hotelBooking/hotelBookingSlice';

import {useHotelBack} from './useHotelBack';

/** The hotels that this customer has given a heart. */
export default function HotelFavourites() {
  const text = useText();
  const dispatch = useAppDispatch();
  const openHotel = useOpenHotel();
  const goBack = useHotelBack();
  const {params} = useRoute<RouteProp<HotelTabParams, 'Favourites'>>();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const {load, favouriteList, toggle} = useHotelFavourites();
  const empty = useAppSelector(
    state => state.splash.splashData.empty_placeholders?.hotel_favourites,
  );
  // A hotel opens with the place of the search that it was saved in. The form gets the customer's own back.
  const {selectedSuggestion} = useAppSelector(selectHotelBooking);
  const formPlace = useRef<Destination>(undefined);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && formPlace.current) {
      dispatch(setSelectedSuggestion(formPlace.current));
      formPlace.current = undefined;
    }
  }, [dispatch, isFocused]);
  useRowGuard(favouriteList.length);
  const hasAny = isLogin && favouriteList.length > 0;

  return (
    <Page
      title={text('navbar_hotel_fav', 'Favourites')}
      onBack={goBack}
      load={hasAny ? undefined : load}>
      {hasAny ? (
        <PageList<Hotel>
          data={favouriteList}
          keyExtractor={(hotel, index) => `#${index}${hotelIdOf(hotel)}`}
          ListHeaderComponent={
            <>
              {load.status === 'failed' && <RetryRow {...load} />}
              <View style={styles.count}>
                <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
                  {(favouriteList.length === 2 && text('hotel_two_properties', '')) ||
                    `${formatNumber(favouriteList.length)} ${text('properties', 'properties')}`}
                </CustomText>
              </View>
            </>
          }
          renderItem={({item}) => (
            <HotelItem
              fav_icon_needed
              show_rate={false}
              item={item}
              onRemove={toggle}
              onPress={hotel => {
                formPlace.current ??= isChosen(selectedSuggestion) ? selectedSuggestion : undefined;
                dispatch(takeFormStay({subView: params?.returnToHospitality}));
                void openHotel(hotel);
              }}
            />
          )}
        />
      ) : (
        <EmptyScreen icon="heart" placeholderObject={empty} containerStyle={styles.empty} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  count: {paddingBottom: 12},
  empty: {backgroundColor: colors.background},
});
