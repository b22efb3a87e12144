import {useState} from 'react';

import {resetTo} from '@/hooks/moves';
import {usePresence} from '@/hooks/usePresence';
import type {Point} from '@/records/common';
import {
  getLoadingDetailsAfterGettingTheLocation,
  refusalWords,
} from '@/screens/startup/shared/startUpRequest';
import {useAppDispatch} from '@/store/hooks';

/**
 * Ends a start that had to ask for a place: fetches the start-up data for it and opens home. Without
 * them home has no verticals, texts or switches, so a failure waits for another try.
 */
export function useFirstStart() {
  const dispatch = useAppDispatch();
  const isPresent = usePresence();
  const [isAsking, setAsking] = useState(false);
  const [failedAt, setFailedAt] = useState<Point>();
  const [reason, setReason] = useState('');

  // Not with `useSend`: a revoked token signs the customer out on the way, and home must still open.
  const start = async (point: Point) => {
    setAsking(true);
    const hasStarted = await dispatch(getLoadingDetailsAfterGettingTheLocation(point)).then(
      () => true,
      (error: unknown) => {
        setReason(refusalWords(error));
        return false;
      },
    );
    if (hasStarted && isPresent()) {
      resetTo({name: 'Bottom', params: {screen: 'Home'}});
    } else {
      setFailedAt(point);
      setAsking(false);
    }
  };
  return {start, isRetrying: isAsking, reason, retry: failedAt && (() => void start(failedAt))};
}
