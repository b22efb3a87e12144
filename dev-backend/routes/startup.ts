import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {serve} from '@dev-backend/serve';
import {textTable} from '@dev-backend/texts/textTable';
import {customerRecord} from '@dev-backend/town/accounts';
import {addressSchema} from '@dev-backend/town/addresses';
import {startUpAdverts} from '@dev-backend/town/adverts';
import {nearestArea} from '@dev-backend/town/areas';
import {likedBrandsIn} from '@dev-backend/town/onBoarding';
import {sealPack} from '@dev-backend/town/profilePack';
import {configuration} from '@dev-backend/town/startUp';
import {say} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {
  appConfig,
  appLanguage,
  onboardingBrands,
  splashBootstrap,
  splashProfilePack,
} from '@/records/routes/startUp';

/** What the app asks for while it starts. */
export const startupRoutes = new Hono<TownEnv>();

serve(startupRoutes, appConfig, configuration);

serve(startupRoutes, appLanguage, () => ({data: textTable}));

serve(startupRoutes, splashProfilePack, (asked, context) => {
  const userData = asked.account && customerRecord(asked.account, asked);
  const token = context.req.header('Authorization')?.replace('Bearer ', '').trim() ?? '';
  return sealPack({userData}, token, now(asked.world).getTime());
});

serve(startupRoutes, splashBootstrap, asked => {
  const userData = asked.account ? customerRecord(asked.account, asked) : null;
  return {
    userData,
    addressSchema: addressSchema(asked),
    country_mobile_code: userData?.country_mobile_code,
    mobile_number: userData?.mobile_number,
    customer_zone: say(nearestArea(asked.place).name, asked),
    splachscreen: startUpAdverts(asked),
  };
});

serve(startupRoutes, onboardingBrands, ({world, account, fields}) => {
  const brands = Array.isArray(fields.favoriteBrands) ? fields.favoriteBrands.map(Number) : [];
  likedBrandsIn(world)[account?.id ?? 0] = brands;
  return {};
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
