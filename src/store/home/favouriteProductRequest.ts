import {favouriteProductUpdate} from '@/records/routes/favourites';
import {createRouteAction, REPEATABLE} from '@/store/createRequestAction';

/**
 * The same request adds and removes; the reply's `message_en` says which it did. After a failure,
 * look what holds before it is sent again.
 */
export const addFavoriteProductAction = createRouteAction(
  'home/favouriteProduct',
  favouriteProductUpdate,
  REPEATABLE,
);
