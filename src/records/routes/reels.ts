import {type FeedId, type ReelQuery, reelsFeed} from '@/records/reels';
import {route, sends} from '@/records/route';
import {type Id, list, needed, number, record} from '@/records/shape';

export const publicReels = route({
  method: 'GET',
  path: 'public/reels',
  body: sends<ReelQuery>(),
  reply: record({data: needed(reelsFeed)}),
  isForEverybody: true,
});

export type FavouriteReelsQuery = {feed_id: FeedId; country_code: Id};

export const favouriteReels = route({
  method: 'GET',
  path: 'customer/favourites/reels',
  body: sends<FavouriteReelsQuery>(),
  reply: record({data: record({products: list(record({product_id: needed(number)}))})}),
});
