import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {BAR_END, BAR_ROW, BAR_SIDE, useBarTop} from '@/components/headers/barPlace';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {NavbarBack} from '@/components/headers/TopNavbarV3';
import {usePageTitle} from '@/components/headers/usePageTitle';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Hotel} from '@/records/hotel';
import {useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

import {useHotelFavourites} from './useHotelFavourites';

type Props = {
  hotel: Hotel;
  /** The cover has scrolled away: the bar gets a ground and the hotel's name. */
  isSolid: boolean;
};

/** The way back and the heart, over the cover and over what scrolls below it. */
export function NavigationBar({hotel, isSolid}: Props) {
  usePageTitle(hotel.name);
  const top = useBarTop();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  return (
    <View
      pointerEvents="box-none"
      style={[styles.bar, {paddingTop: top}, isSolid && [styles.solid, shadows.card]]}>
      <FocusedStatusBar barStyle={isSolid ? 'dark-content' : 'light-content'} />
      <NavbarBack />
      <CustomText type="P1_SB" line={1} textAlign="center" style={styles.title}>
        {isSolid ? hotel.name : ''}
      </CustomText>
      {isLogin ? <Heart hotel={hotel} /> : <View style={styles.room} />}
    </View>
  );
}

function Heart({hotel}: {hotel: Hotel}) {
  const text = useText();
  const favourites = useHotelFavourites();
  const isFavourite = favourites.isFavourite(hotel);
  return (
    <CircleButtonV2
      iconName={isFavourite ? 'heart-fill' : 'heart-line'}
      iconColor={isFavourite ? colors.primary : undefined}
      accessibilityLabel={
        isFavourite
          ? text('hotel_favourite_remove', 'Remove from favourites')
          : text('hotel_favourite_add', 'Add to favourites')
      }
      onPress={() => favourites.toggle(hotel)}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    paddingBottom: BAR_END,
    paddingHorizontal: BAR_SIDE,
  },
  solid: {
    borderBottomStartRadius: wp(32),
    borderBottomEndRadius: wp(32),
    backgroundColor: colors.white,
  },
  title: {flex: 1},
  room: {width: BAR_ROW},
});
