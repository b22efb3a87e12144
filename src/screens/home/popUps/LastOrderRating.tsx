import {useIsFocused} from '@react-navigation/native';
import {Suspense, useState} from 'react';

import {lazyPage} from '@/components/lazyPage';
import {PageBoundary} from '@/components/PageBoundary';
import {useAppSelector} from '@/store/hooks';

const RatingPrompt = lazyPage(() => import('@/screens/orders/shared/rating/RatingPrompt'));

/** Asks for the last order's rating once, when the customer looks at home and the welcome is over. */
export function LastOrderRating() {
  const isFocused = useIsFocused();
  const offer = useAppSelector(state => state.home.reviewFeature);
  const isWelcomeFirst = useAppSelector(state => state.modal.isWelcomeDue);
  const [askedFor, setAskedFor] = useState<number>();
  const order = offer?.vendorDetails?.order_id;
  if (!offer?.enableOrderReview || !order || order === askedFor || !isFocused || isWelcomeFirst) {
    return null;
  }
  return (
    <PageBoundary fallback={null}>
      <Suspense fallback={null}>
        <RatingPrompt offer={offer} onOpened={() => setAskedFor(order)} />
      </Suspense>
    </PageBoundary>
  );
}
