import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {Header} from '@/components/headers/Header';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Hotel} from '@/records/hotel';
import {useAppSelector} from '@/store/hooks';

import {useHotelFavourites} from './useHotelFavourites';

type Props = {
  hotel: Hotel;
  /** The cover has scrolled away: the bar gets a ground and the hotel's name. */
  isSolid: boolean;
};

/** The way back and the heart, over the cover and over what scrolls below it. */
export function NavigationBar({hotel, isSolid}: Props) {
  const isLogin = useAppSelector(state => state.auth.isLogin);
  return (
    <Header titleName={hotel.name} isSolid={isSolid}>
      {isLogin ? <Heart hotel={hotel} /> : undefined}
    </Header>
  );
}

function Heart({hotel}: {hotel: Hotel}) {
  const text = useText();
  const favourites = useHotelFavourites();
  const isFavourite = favourites.isFavourite(hotel);
  return (
    <CircleButtonV2
      iconName={isFavourite ? 'heart-fill' : 'heart-line'}
      iconColor={isFavourite ? colors.favourite : undefined}
      accessibilityLabel={
        isFavourite
          ? text('hotel_favourite_remove', 'Remove from favourites')
          : text('hotel_favourite_add', 'Add to favourites')
      }
      onPress={() => favourites.toggle(hotel)}
    />
  );
}
