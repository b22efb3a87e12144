import {storeReview} from '@/device/storeReview';
import {number, record} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';

const reviewRule = record({min_order_rating: number});

/** The stars from which the store's review is asked for; nothing while the experiment is off. */
export function storeReviewStars(): number | undefined {
  const {enabled, payload} = AnalyticService.isFeatureEnabledWithPayload('store-review');
  return enabled ? reviewRule.read(payload)?.min_order_rating : undefined;
}

/** Whether the store's prompt has run to its end; nothing if there is none or it failed. Never rejects. */
export async function requestInAppReview(screenName = 'Unknown'): Promise<boolean | undefined> {
  const supported = await storeReview.isAvailable().catch(() => false);
  AnalyticService.recordEvent('in_app_review_request', null, {screenName, supported});
  if (!supported) {
    return undefined;
  }
  try {
    const flowFinished = await storeReview.request();
    AnalyticService.recordEvent('in_app_review_request_completed', null, {
      screenName,
      flowFinished,
    });
    return flowFinished;
  } catch (error) {
    AnalyticService.recordEvent('in_app_review_error', null, {
      screenName,
      error: error instanceof Error ? error.message : String(error),
    });
    return undefined;
  }
}
