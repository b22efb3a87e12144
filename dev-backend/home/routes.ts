import {Hono} from 'hono';

import type {TownEnv} from '@dev-backend/asked';
import {askedBy, customersOnly} from '@dev-backend/guards';
import {reviewFeatureOf} from '@dev-backend/orders/ratings';
import {membershipOf} from '@dev-backend/pro/memberships';
import {serve} from '@dev-backend/serve';

import {RowKind} from '@/records/homeRows';
import type {SentBy} from '@/records/route';
import {
  customerLandingGet,
  landingConfigGet,
  orderAgainList,
  publicLandingGet,
} from '@/records/routes/home';

import {currentCountdown} from './countdown';
import {heroHeader} from './hero';
import {pastOrders} from './orderAgain';
import {homeRows} from './rows';
import {ownLanding} from './widgets';

export const homeRoutes = new Hono<TownEnv>();

/** The public landing is asked without a token: this answer, sent on as its query, picks the rows. */
serve(homeRoutes, landingConfigGet, asked => {
  const {account} = asked;
  const hasFailed = account && membershipOf({...asked, account})?.hasFailedRenewal;
  return {data: {audience: account ? 'customer' : 'guest', ...(hasFailed && {payment: 'failed'})}};
});

serve(homeRoutes, publicLandingGet, asked => ({
  status: 200,
  data: {
    landing_header: heroHeader(asked),
    landing_screen: homeRows(asked).filter(
      ({type}) => type !== RowKind.RETRY_PAYMENT || asked.fields.payment === 'failed',
    ),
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
    data: {
      orders: pastOrders(asked, asked.account.id),
      reorder_orders_limit: 8,
      reviewFeature: reviewFeatureOf(asked),
    },
  };
  return Promise.resolve(context.json(reply));
});
