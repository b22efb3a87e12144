import {Hono} from 'hono';

import type {SentBy} from '@/records/route';
import {
  customerLandingGet,
  landingConfigGet,
  orderAgainList,
  publicLandingGet,
} from '@/records/routes/home';
import type {TownEnv} from '@dev-backend/asked';
import {askedBy, customersOnly} from '@dev-backend/guards';
import {serve} from '@dev-backend/serve';

import {currentCountdown} from './countdown';
import {heroHeader} from './hero';
import {pastOrders} from './orderAgain';
import {homeRows} from './rows';
import {ownLanding} from './widgets';

export const homeRoutes = new Hono<TownEnv>();

serve(homeRoutes, landingConfigGet, ({account}) => ({
  data: {audience: account ? 'customer' : 'guest'},
}));

serve(homeRoutes, publicLandingGet, asked => ({
  status: 200,
  data: {
    landing_header: heroHeader(asked),
    landing_screen: homeRows(asked),
    ramadan_countdown: currentCountdown(asked),
  },
}));

serve(homeRoutes, customerLandingGet, asked => ({data: ownLanding(asked)}));

homeRoutes.post(`/${orderAgainList.path}`, customersOnly, (context, next) => {
  const asked = askedBy(context);
  // The lines of one order are another route's on the same path.
  if (asked.fields.order_id) {
    return next();
  }
  const reply: SentBy<typeof orderAgainList> = {
    // TODO(orders): `reviewFeature` names the last order while it waits for its rating.
    data: {
      orders: pastOrders(asked, asked.account.id),
      reorder_orders_limit: 8,
      reviewFeature: null,
    },
  };
  return Promise.resolve(context.json(reply));
});
