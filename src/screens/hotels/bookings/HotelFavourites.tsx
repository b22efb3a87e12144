import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {EmptyScreen} from '@/components/EmptyScreen';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {colors} from '@/constants/palette';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {formatNumber} from '@/i18n/money';
import type {Hotel} from '@/records/hotel';
import {useHotelFavourite} from '@/screens/hotels/details/useHotelFavourite';
import {HotelItem} from '@/screens/hotels/list/HotelItem';
import {useOpenHotel} from '@/screens/hotels/list/useOpenHotel';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {HotelFavouriteList} from '@/store/hotelBooking/hotelBookingRequests';
import {hotelIdOf, selectHotelBooking} from '@/store/hotelBooking/hotelBookingSlice';

import {useHotelBack} from './useHotelBack';

/** The hotels that this customer has given a heart. */
export default function HotelFavourites() {
  const text = useText();
  const dispatch = useAppDispatch();
  const goBack = useHotelBack();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const favourites = useAppSelector(state => selectHotelBooking(state).favouriteList);
  const empty = useAppSelector(
    state => state.splash.splashData.empty_placeholders?.hotel_favourites,
  );
  const load = useLoad(
    signal => dispatch(HotelFavouriteList(undefined, {signal})).unwrap(),
    isLogin,
  );
  const hasAny = isLogin && favourites.length > 0;

  return (
    <Page
      title={text('navbar_hotel_fav', 'Favourites')}
      onBack={goBack}
      load={hasAny ? undefined : load}>
      {hasAny ? (
        <PageList<Hotel>
          data={favourites}
          keyExtractor={(hotel, index) => `#${index}${hotelIdOf(hotel)}`}
          ListHeaderComponent={
            <CustomText
              type="P2"
              textAlign="center"
              color={colors.TextUnselected}
              style={styles.count}>
              {`${formatNumber(favourites.length)} ${text('properties', 'properties')}`}
            </CustomText>
          }
          renderItem={({item}) => <FavouriteHotel hotel={item} />}
        />
      ) : (
        <EmptyScreen icon="heart" placeholderObject={empty} />
      )}
    </Page>
  );
}

function FavouriteHotel({hotel}: {hotel: Hotel}) {
  const openHotel = useOpenHotel();
  const {toggle} = useHotelFavourite(hotel);
  return (
    <HotelItem
      fav_icon_needed
      show_rate={false}
      item={hotel}
      onRemove={toggle}
      onPress={() => void openHotel(hotel)}
    />
  );
}

const styles = StyleSheet.create({count: {width: '100%', paddingBottom: 12}});
