import type {Flag} from '@/records/common';
import {favouriteVendorUpdate} from '@/records/routes/favourites';
import {ask} from '@/services/api/ask';
import {createRequestAction, REPEATABLE} from '@/store/createRequestAction';

type Change = {
  vendor_id: number;
  platform_id: number;
  /** 1 adds, 0 removes. */
  status: Flag;
  /** The key of the section whose heart was tapped. */
  entityId?: string | number;
};

/** The heart of a vendor on home or in a listing. */
export const addFavoriteVendorAction = createRequestAction(
  'home/favouriteVendor',
  async ({vendor_id, platform_id, status, entityId}: Change) => {
    await ask(favouriteVendorUpdate, {vendor_id, platform_id, status}, REPEATABLE);
    return {id: vendor_id, favStatus: status, entityId};
  },
);
