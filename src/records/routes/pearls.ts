import {pearlsLanding} from '@/records/pearls';
import {route, sends} from '@/records/route';
import {needed, record} from '@/records/shape';

/** Home asks for it too; the club's other routes are in `pearlsClub.ts`. */
export const loyaltyLandingGet = route({
  method: 'GET',
  path: 'public/loyalty/landing',
  body: sends<{has_joined: boolean}>(),
  reply: record({data: needed(pearlsLanding)}),
});
