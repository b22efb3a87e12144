import {
  favouriteProductUpdate,
  favouritesGet,
  favouriteVendorUpdate,
} from '@/records/routes/favourites';
import {createRouteAction, REPEATABLE} from '@/store/createRequestAction';

/** A product's heart waits for it. */
export const getFavouritesAction = createRouteAction('favourites', favouritesGet, REPEATABLE);

export const updateFavoiritesOfVendorAction = createRouteAction(
  'favourites/update_vendor',
  favouriteVendorUpdate,
  REPEATABLE,
);

export const updateFavoiritesOfProductAction = createRouteAction(
  'favourites/update_product',
  favouriteProductUpdate,
  REPEATABLE,
);
