import {Hono} from 'hono';

import {readPoint, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {textTable} from '@dev-backend/texts/textTable';
import {customerRecord} from '@dev-backend/town/accounts';
import {startUpAdverts} from '@dev-backend/town/adverts';
import {likedBrandsIn} from '@dev-backend/town/onBoarding';
import {addressSchema} from '@dev-backend/town/addresses';
import {isInCountry, nearestArea} from '@dev-backend/town/areas';
import {dialCodes} from '@dev-backend/town/countries';
import {sealPack} from '@dev-backend/town/profilePack';
import {configuration} from '@dev-backend/town/startUp';
import {now} from '@dev-backend/world';

const NO_POINT = ['Choose a place on the map first.', 'اختر مكاناً على الخريطة أولاً.'] as const;

/** What the app asks for while it starts, and where it is. */
export const startupRoutes = new Hono<TownEnv>();

startupRoutes.get('/public/app/config', context =>
  context.json(configuration(context.get('asked'))),
);

startupRoutes.get('/public/app/language', context => context.json(textTable));

startupRoutes.get('/customer/splash/profile-pack', context => {
  const asked = context.get('asked');
  const userData = asked.account && customerRecord(asked.account, asked);
  const token = context.req.header('Authorization')?.replace('Bearer ', '').trim() ?? '';
  return context.json(sealPack({userData}, token, now(asked.world).getTime()));
});

startupRoutes.post('/customer/splash/bootstrap', context => {
  const asked = context.get('asked');
  const userData = asked.account && customerRecord(asked.account, asked);
  return context.json({
    userData,
    addressSchema: addressSchema(asked),
    country_mobile_code: userData?.country_mobile_code,
    mobile_number: userData?.mobile_number,
    customer_zone: nearestArea(asked.place).name[asked.language],
    splachscreen: startUpAdverts(asked),
  });
});

startupRoutes.get('/customer/country/code', context =>
  context.json(dialCodes(context.get('asked').language)),
);

startupRoutes.post('/customer/location/nearst', context => {
  const {fields, language} = context.get('asked');
  const point = readPoint(fields);
  if (!point) {
    return refuse(context, 400, NO_POINT);
  }
  const area = nearestArea(point);
  return context.json({location: {id: area.id, location: area.name[language]}});
});

startupRoutes.post('/customer/location/resolve', context => {
  const point = readPoint(context.get('asked').fields);
  if (!point) {
    return refuse(context, 400, NO_POINT);
  }
  const id = isInCountry(point) ? nearestArea(point).id : null;
  return context.json({data: {cell_id: id, location_id: id, zone_id: id}});
});

startupRoutes.post('/customer/v2/popup', context => context.json({}));

startupRoutes.post('/customer/onboarding', context => {
  const {world, account, fields} = context.get('asked');
  const brands = Array.isArray(fields.favoriteBrands) ? fields.favoriteBrands.map(Number) : [];
  likedBrandsIn(world)[account?.id ?? 0] = brands;
  return context.json({});
});

startupRoutes.get('/customer/dev/endpoints', context => {
  const {origin, world} = context.get('asked');
  const endpoints = (client: string) =>
    [world.name, 'default', 'staging']
      .filter((name, index, names) => names.indexOf(name) === index)
      .map((name, index) => ({
        text: index ? `World "${name}"` : 'Production',
        value: `${origin}/w/${name}/${client}/`,
        guest_token: 't-guest',
      }));
  return context.json({customer: endpoints('api'), go: endpoints('go')});
});
