import {Hono} from 'hono';

import {loyaltyLandingGet} from '@/records/routes/pearls';
import type {TownEnv} from '@dev-backend/asked';
import {serve} from '@dev-backend/serve';
import {TIERS} from '@dev-backend/town/accounts';
import {bannerPicture, picture} from '@dev-backend/town/pictures';

export const pearlRoutes = new Hono<TownEnv>();

// TODO(pearls): the tiers' looks, benefits and rewards.
serve(pearlRoutes, loyaltyLandingGet, asked => ({
  data: {
    join_club_banner: bannerPicture(asked, {
      shape: 'strip',
      title: ['Earn pearls as you order', 'اكسب لآلئ مع كل طلب'],
      action: ['Join', 'انضم'],
      motif: '🦪 ✨',
      seed: 4,
    }),
    tiers: Object.keys(TIERS).map(level => ({
      id: level,
      level,
      image: picture(asked.origin, 'icon', '🦪'),
    })),
  },
}));
