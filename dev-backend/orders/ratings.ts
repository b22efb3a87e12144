import {Hono} from 'hono';

import {readNumber, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {vendorsIn} from '@dev-backend/shops/town';
import {vendorLogo} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';
import {now, recordsOf, type World} from '@dev-backend/world';

import type {reviewFeature} from '@/records/home';
import {errandFeedback, orderFeedback} from '@/records/routes/orderTrack';
import {needed, oneOf, record, type Sent} from '@/records/shape';

import type {TownOrder} from './order';
import {deliveredAt} from './orderClock';
import {ordersOf} from './orders';
import {ratingFeedbackOf} from './ratingQuestions';

export const ratingRoutes = new Hono<TownEnv>();

/** What was said, by the order's id. */
export const ratingsIn = recordsOf('ratings', (): Record<number, object> => ({}));

/** How long after the delivery home asks by itself. Customer 102's last order is older. */
const ASKS_FOR_MS = 12 * 3_600_000;

/** Delivered, and not rated yet. */
export const mayBeRated = (world: World, order: TownOrder) =>
  deliveredAt(order, now(world).getTime()) !== null && !ratingsIn(world)[order.id];

/** The last delivered order while it waits for its rating. The assistant gets it at any age. */
export function reviewFeatureOf(asked: SignedIn): Sent<typeof reviewFeature> | null {
  const {world, account, language, fields} = asked;
  const time = now(world).getTime();
  const last = ordersOf(world, account.id).find(
    order => order.vendor_id !== null && deliveredAt(order, time) !== null,
  );
  const vendor = vendorsIn(world)[last?.vendor_id ?? 0];
  if (!last || !vendor) {
    return null;
  }
  const isRecent = time - (deliveredAt(last, time) ?? 0) < ASKS_FOR_MS;
  return {
    enableOrderReview: mayBeRated(world, last) && (isRecent || fields.is_home_rating === true),
    vendorDetails: {
      order_id: last.id,
      image: vendorLogo(asked, vendor),
      title: say(vendor.name, asked),
    },
    feedback: ratingFeedbackOf(language),
  };
}

const stars = record({rating: needed(oneOf(1, 2, 3, 4, 5))});
const bothStars = record({order: needed(stars), rider: needed(stars)});

function rate(asked: SignedIn, context: Parameters<typeof refuse>[0], said: object | undefined) {
  const {world, account, fields} = asked;
  const order = ordersOf(world, account.id).find(({id}) => id === readNumber(fields.order_id));
  if (!order || !mayBeRated(world, order)) {
    return refuse(context, 400, ['This order cannot be rated.', 'لا يمكن تقييم هذا الطلب.']);
  }
  if (!said) {
    return refuse(context, 400, ['Please give one to five stars.', 'يرجى اختيار عدد النجوم.']);
  }
  ratingsIn(world)[order.id] = said;
  return {
    message_en: say(
      [
        'Your rating helps us make the next order better.',
        'تقييمك يساعدنا على جعل طلبك القادم أفضل.',
      ],
      asked,
    ),
  };
}

serveCustomer(ratingRoutes, orderFeedback, (asked, context) =>
  rate(asked, context, bothStars.read(asked.fields.feedback)),
);
serveCustomer(ratingRoutes, errandFeedback, (asked, context) =>
  rate(asked, context, stars.read(asked.fields)),
);
