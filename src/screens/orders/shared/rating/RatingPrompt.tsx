import {useEffect, useEffectEvent} from 'react';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import type {ReviewFeature} from '@/records/home';
import {useAppDispatch} from '@/store/hooks';
import {openOfferedRating} from '@/store/rating/ratingSteps';

type Props = {offer: ReviewFeature; order: number; onAsked: () => void};

/**
 * Opens the offered rating as it mounts, unless an earlier start has asked for it. For `lazyPage`
 * only: it keeps the rating out of the start.
 */
export default function RatingPrompt({offer, order, onAsked}: Props) {
  const dispatch = useAppDispatch();
  const ask = useEffectEvent((askedBefore: string | null) => {
    if (askedBefore !== String(order)) {
      dispatch(openOfferedRating(offer));
      // A write that fails only brings the question once more.
      storage.setItem(STORAGE_KEYS.ratingAsked, String(order)).catch(() => {});
    }
    onAsked();
  });
  useEffect(() => {
    let isMounted = true;
    void storage
      .getItem(STORAGE_KEYS.ratingAsked)
      .catch(() => null)
      .then(askedBefore => isMounted && ask(askedBefore));
    return () => {
      isMounted = false;
    };
  }, []);
  return null;
}
