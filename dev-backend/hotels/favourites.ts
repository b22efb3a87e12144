import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {serve, serveCustomer} from '@dev-backend/serve';
import {say} from '@dev-backend/words';
import {recordsOf} from '@dev-backend/world';

import {hotelFavouriteAdd, hotelFavouriteRemove, hotelFavourites} from '@/records/routes/hotels';

import {hotelCard} from './cards';
import {findHotel} from './hotels';

/** By customer, newest first. */
const favouriteHotelsIn = recordsOf('favouriteHotels', (): Record<number, number[]> => ({
  102: [3005, 3019, 3032],
}));

export const hotelFavouriteRoutes = new Hono<TownEnv>();

/** Guests ask as well, and have none. */
serve(hotelFavouriteRoutes, hotelFavourites, asked => {
  const ids = asked.account ? (favouriteHotelsIn(asked.world)[asked.account.id] ?? []) : [];
  return {
    data: ids.flatMap(id => {
      const hotel = findHotel(id);
      if (!hotel) {
        return [];
      }
      const {id: hotel_id, ...card} = hotelCard(asked, hotel, {
        total: hotel.price,
        from: asked.place,
      });
      const {area} = hotel;
      return {
        ...card,
        hotel_id,
        correlation_id: 'favourites',
        suggestion: {
          title: say(area.name, asked),
          type: 'City',
          lat: area.latitude,
          long: area.longitude,
          place_id: `area-${area.id}`,
        },
      };
    }),
  };
});

serveCustomer(hotelFavouriteRoutes, hotelFavouriteAdd, ({world, account, fields}) => {
  const id = Number(fields.hotel_id);
  const others = (favouriteHotelsIn(world)[account.id] ?? []).filter(one => one !== id);
  favouriteHotelsIn(world)[account.id] = [id, ...others];
  return {};
});

serveCustomer(hotelFavouriteRoutes, hotelFavouriteRemove, ({world, account, fields}) => {
  const id = Number(fields.hotel_id);
  favouriteHotelsIn(world)[account.id] = (favouriteHotelsIn(world)[account.id] ?? []).filter(
    one => one !== id,
  );
  return {};
});
