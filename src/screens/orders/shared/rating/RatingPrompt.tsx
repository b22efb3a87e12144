import {useEffect, useEffectEvent} from 'react';

import type {ReviewFeature} from '@/records/home';
import {useAppDispatch} from '@/store/hooks';
import {openOfferedRating} from '@/store/rating/ratingSteps';

type Props = {offer: ReviewFeature; onOpened: () => void};

/** Opens the offered rating as it mounts. For `lazyPage` only: it keeps the rating out of the start. */
export default function RatingPrompt({offer, onOpened}: Props) {
  const dispatch = useAppDispatch();
  const open = useEffectEvent(() => {
    dispatch(openOfferedRating(offer));
    onOpened();
  });
  useEffect(() => open(), []);
  return null;
}
