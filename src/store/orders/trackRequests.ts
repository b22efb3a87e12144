import {
  errandFeedback,
  orderCancel,
  orderFeedback,
  ordersTrack,
  streetRoute,
  trackingBanner,
} from '@/records/routes/orderTrack';
import {createRouteAction, POLL} from '@/store/createRequestAction';

export const trackOrderAction = createRouteAction('track_order', ordersTrack, POLL);
export const getRoutesAction = createRouteAction('track_order/routes', streetRoute, POLL);
/** No screen uses it. */
export const getBannerDetailsAction = createRouteAction('track_order/banner', trackingBanner);
/** The kitchen goes on meanwhile: after a silence the customer can ask again. */
export const orderCancelAction = createRouteAction('track_order/cancel', orderCancel, {
  timeout: 30_000,
});
export const feedbackAction = createRouteAction('track_order/feedback', errandFeedback, {
  timeout: 30_000,
});
export const feedbackActionFromHome = createRouteAction('home_rating/feedback', orderFeedback);
