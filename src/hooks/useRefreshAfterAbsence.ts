import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';

import {mayPass} from '@/services/api/errors';

import {useLoad} from './useLoad';
import {useLongAbsences} from './useLongAbsences';
import {useNetworkReturn} from './useNetworkReturn';

/**
 * Calls `refresh` once the customer is back on the page after a long absence, and again after a failure
 * that may pass. It replaces what the page shows only by an answer, and says nothing of a failure.
 * `isReady` is false while the page has nothing to replace.
 */
export function useRefreshAfterAbsence(
  refresh: (signal: AbortSignal) => Promise<unknown>,
  isReady: boolean,
) {
  const absences = useLongAbsences();
  const [madeUpFor, setMadeUpFor] = useState(0);
  const isDue = useIsFocused() && isReady && madeUpFor !== absences;
  const {status, failure, retry} = useLoad(async signal => {
    if (isDue) {
      await refresh(signal);
      setMadeUpFor(absences);
    }
  }, isDue && absences);
  useNetworkReturn(isDue && status === 'failed' && mayPass(failure), retry);
}
