import {
  errandFeedback,
  orderCancel,
  orderFeedback,
  ordersTrack,
  streetRoute,
  trackingBanner,
} from '@/records/routes/orderTrack';
import {createRouteAction, POLL, REPEATABLE} from '@/store/createRequestAction';

export const trackOrderAction = createRouteAction('track_order', ordersTrack, POLL);
export const getRoutesAction = createRouteAction('track_order/routes', streetRoute, POLL);
/** For the rating that home or the assistant offers: the tracking screen keeps its own order. */
export const trackRatedOrderAction = createRouteAction('home_rating/track', ordersTrack, POLL);
/** No screen uses it. */
export const getBannerDetailsAction = createRouteAction('track_order/banner', trackingBanner);
/** After a silence the customer can press again; the kitchen goes on meanwhile. */
export const orderCancelAction = createRouteAction('track_order/cancel', orderCancel, REPEATABLE);
export const feedbackAction = createRouteAction('track_order/feedback', errandFeedback, REPEATABLE);
export const feedbackActionFromHome = createRouteAction(
  'home_rating/feedback',
  orderFeedback,
  REPEATABLE,
);
