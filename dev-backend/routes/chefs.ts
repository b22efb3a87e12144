import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {CHEFS, chefIdsOf} from '@dev-backend/shops/page/chefs';
import {vendorRecord} from '@dev-backend/shops/records';
import {vendorsIn} from '@dev-backend/shops/town';
import {scenePicture, vendorCover} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {chefRoute} from '@/records/routes/prime';

export const chefRoutes = new Hono<TownEnv>();

serve(chefRoutes, chefRoute, (asked, context) => {
  const id = Number(asked.fields.chef_id);
  const chef = CHEFS[id - 1];
  if (!chef) {
    return refuse(context, 404, ['We do not know this chef.', 'لم نعثر على هذا الشيف.']);
  }
  const vendors = Object.values(vendorsIn(asked.world))
    .filter(vendor => chefIdsOf(vendor).includes(id))
    .map(vendor => ({
      ...vendorRecord(vendor, asked),
      // Here a restaurant is named by its `vendor_` fields alone.
      id: null,
      image: null,
      name_english: null,
      vendor_image: vendorCover(asked, vendor),
    }));
  return {
    data: {
      name: say(chef.name, asked),
      description: say(chef.story, asked),
      image: scenePicture(asked, 'square', chef.motif, id),
      vendors,
    },
  };
});
