import {useText} from '@/hooks/useText';
import type {OrderTrackReply} from '@/records/orderTrack';
import {StarView} from '@/screens/orders/shared/rating/StarView';
import {ratedOrderOf} from '@/store/rating/ratingSteps';

import {useTrackedRating} from './useTrackedRating';

/** The tracking screen's way into the rating; nothing unless the order may be rated now. */
export function StarRatingView({reply}: {reply: OrderTrackReply}) {
  const text = useText();
  const stars = useTrackedRating(reply);
  const {image, title} = ratedOrderOf(reply);
  return stars.feedbacks ? (
    <StarView
      image={image}
      title={text('how_was_your_order', 'How was your order?')}
      subtitle={title}
      {...stars}
    />
  ) : null;
}
