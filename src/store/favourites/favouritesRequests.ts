import {
  favouriteProductUpdate,
  favouritesGet,
  favouriteVendorUpdate,
} from '@/records/routes/favourites';
import {createRouteAction, REPEATABLE} from '@/store/createRequestAction';

export const getFavouritesAction = createRouteAction('favourites', favouritesGet);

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
