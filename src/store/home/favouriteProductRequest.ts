import {favouriteProductUpdate} from '@/records/routes/favourites';
import {createRouteAction} from '@/store/createRequestAction';

/** The same request adds and removes; the reply's `message_en` says which it did. */
export const addFavoriteProductAction = createRouteAction(
  'home/favouriteProduct',
  favouriteProductUpdate,
);
