import type {Asked} from '@dev-backend/asked';
import {vendorRef} from '@dev-backend/shops/records';
import {vendorsIn} from '@dev-backend/shops/town';
import {say, type Words} from '@dev-backend/words';
import {now, recordsOf} from '@dev-backend/world';

import type {StartUpAdvert} from '@/records/startup';

import {logoPicture, picture} from './pictures';

type Advert = {vendor: number; product?: number; motif: string; text: Words};

/** Full pages at the start of the app. An empty list lets it go straight to the home screen. */
const advertsIn = recordsOf('adverts', (): Advert[] => [
  {
    vendor: 1001,
    product: 1001001,
    motif: '🍕 🍅 🌿',
    text: ['Pizza night|Free delivery until Thursday', 'ليلة البيتزا|توصيل مجاني حتى الخميس'],
  },
  {
    vendor: 3002,
    motif: '💐 🌷 🎈',
    text: ['Flowers by six|Order before four', 'زهور قبل السادسة|اطلب قبل الرابعة'],
  },
]);

/** The last day on which a device saw the adverts. */
const shownIn = recordsOf('advertsShown', (): Record<string, string> => ({}));

/** Once a day is enough. */
export function startUpAdverts(asked: Asked): StartUpAdvert[] {
  const {world, fields, origin} = asked;
  const device = typeof fields.Device_id === 'string' ? fields.Device_id : '';
  const today = now(world).toISOString().slice(0, 10);
  const shown = shownIn(world);
  if (device && shown[device] === today) {
    return [];
  }
  shown[device] = today;
  const town = vendorsIn(world);
  return advertsIn(world).flatMap(({vendor: id, product, motif, text}): StartUpAdvert[] => {
    const vendor = town[id];
    return vendor
      ? [
          {
            ...vendorRef(vendor, asked),
            banner_english: picture(origin, 'advert', motif, say(text, asked)),
            logo: logoPicture(origin, vendor.name[0]),
            ...(product && {product_id: product}),
          },
        ]
      : [];
  });
}
