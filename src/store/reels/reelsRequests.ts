import type {ReelQuery} from '@/records/reels';
import {favouriteReels, type FavouriteReelsQuery, publicReels} from '@/records/routes/reels';
import {ask} from '@/services/api/ask';
import {isCancelled, isRefusal} from '@/services/api/errors';
import {createRequestAction, POLL} from '@/store/createRequestAction';

const failWith =
  (fallback: string) =>
  (error: unknown): never => {
    const message = isRefusal(error) ? error.response.data.message : undefined;
    throw isCancelled(error) ? error : new Error(message ?? fallback);
  };

export const getReelsAction = createRequestAction('reels/getReels', (query: ReelQuery, {signal}) =>
  ask(publicReels, query, {signal}).then(({data}) => data, failWith('Failed to fetch reels')),
);

export const getFavouriteReelsAction = createRequestAction(
  'reels/getFavouriteReels',
  (query: FavouriteReelsQuery, {signal}) =>
    ask(favouriteReels, query, {...POLL, signal}).catch(
      failWith('Failed to fetch favourite reels'),
    ),
);
