import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import {sceneOf} from '@dev-backend/listing/scene';
import {serve} from '@dev-backend/serve';
import {menuOf, productRecord} from '@dev-backend/shops/products';
import {cuisineList} from '@dev-backend/shops/records';
import {bannerColours, bannerPicture} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {dealsGet} from '@/records/routes/deals';

export const dealRoutes = new Hono<TownEnv>();

const LOOK = 6;
const OF_ONE_VENDOR = 2;

serve(dealRoutes, dealsGet, asked => {
  const {world, fields} = asked;
  const {vendors} = sceneOf(asked, PlatformType.RESTAURANT);
  const offers = vendors
    .filter(vendor => vendor.is_open)
    .flatMap(vendor =>
      menuOf(world, vendor)
        .filter(product => product.promotion)
        .slice(0, OF_ONE_VENDOR)
        .map(product => ({product, vendor, cuisine: say(vendor.kind.cuisine, asked)})),
    );
  const cuisines = cuisineList(asked).filter(({name}) => offers.some(one => one.cuisine === name));
  const chosen = cuisines.find(({id}) => id === readNumber(fields.cuisine_id));
  const start = readNumber(fields.start) ?? 0;
  const {ground, ink} = bannerColours(LOOK);
  return {
    data: {
      header: {
        title: say(["Today's deals", 'عروض اليوم'], asked),
        textColor: ink,
        bgColor: ground,
        image: bannerPicture(asked, {
          shape: 'wide',
          title: ['Good food for less', 'طعام شهي بسعر أقل'],
          action: null,
          motif: '🍕 🍔 🏷️',
          seed: LOOK,
        }),
      },
      cuisines: cuisines.map(({id, name, image}) => ({
        id,
        name,
        name_english: name,
        image_v2: image,
      })),
      products: offers
        .filter(({cuisine}) => !chosen || cuisine === chosen.name)
        .slice(start, start + (readNumber(fields.end) ?? 20))
        .map(({product, vendor}) => ({
          ...productRecord(product, vendor, asked),
          free_delivery_text:
            vendor.delivery_charge === 0 ? say(['Free delivery', 'توصيل مجاني'], asked) : null,
        })),
    },
  };
});
