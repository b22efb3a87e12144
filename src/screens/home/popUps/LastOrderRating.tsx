import {useIsFocused} from '@react-navigation/native';
import {Suspense, useState, useSyncExternalStore} from 'react';

import {useIsScreenCovered} from '@/components/LayerHost';
import {lazyPage} from '@/components/lazyPage';
import {PageBoundary} from '@/components/PageBoundary';
import {storyReader} from '@/device/stories/reader';
import {useAppSelector} from '@/store/hooks';

const RatingPrompt = lazyPage(() => import('@/screens/orders/shared/rating/RatingPrompt'));

/** Asks for the last order's rating once, when the customer looks at home and nothing else is open above it. */
export function LastOrderRating() {
  const isFocused = useIsFocused();
  const offer = useAppSelector(state => state.home.reviewFeature);
  const isWelcomeFirst = useAppSelector(state => state.modal.isWelcomeDue);
  const story = useSyncExternalStore(storyReader.subscribe, storyReader.current);
  const isCovered = useIsScreenCovered();
  const isItsTurn = isFocused && !isWelcomeFirst && !story && !isCovered;
  const [askedFor, setAskedFor] = useState<number>();
  const order = offer?.vendorDetails?.order_id;
  if (!offer?.enableOrderReview || !order || order === askedFor || !isItsTurn) {
    return null;
  }
  return (
    <PageBoundary fallback={null}>
      <Suspense fallback={null}>
        <RatingPrompt offer={offer} order={order} onAsked={() => setAskedFor(order)} />
      </Suspense>
    </PageBoundary>
  );
}
