import {pearlTier} from '@/records/pearls';
import {route, sends} from '@/records/route';
import {list, needed, orElse, record, text} from '@/records/shape';

// TODO(pearls): the questions, levels, terms and store switches of the same reply.
export const loyaltyLandingGet = route({
  method: 'GET',
  path: 'public/loyalty/landing',
  body: sends<{has_joined: boolean}>(),
  reply: record({
    data: needed(record({join_club_banner: text, tiers: orElse(list(pearlTier), [])})),
  }),
});
