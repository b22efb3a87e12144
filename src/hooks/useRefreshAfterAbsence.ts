import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';

import {isCancelled, mayPass} from '@/services/api/errors';

import {useLoad} from './useLoad';
import {useLongAbsences} from './useLongAbsences';
import {useNetworkReturn} from './useNetworkReturn';

/**
 * Calls `refresh` once the customer is back on the page after a long absence, and again after a failure
 * that may pass. It replaces what the page shows only by an answer, and says nothing of a failure.
 * `isReady` is false while the page has nothing to replace. When `subject` changes meanwhile, the answer
 * that is on its way no longer counts, and it asks anew.
 */
export function useRefreshAfterAbsence(
  refresh: (signal: AbortSignal) => Promise<unknown>,
  isReady: boolean,
  subject: unknown = null,
) {
  const absences = useLongAbsences();
  const [madeUpFor, setMadeUpFor] = useState(0);
  const [tries, setTries] = useState(0);
  const isDue = useIsFocused() && isReady && madeUpFor !== absences;
  const wanted = isDue && [absences, subject];
  const {status, failure, retry} = useLoad(async signal => {
    if (isDue) {
      await refresh(signal).catch((error: unknown) => {
        // A newer request of the page, such as for a filter, brings what is new as well.
        if (signal.aborted || !isCancelled(error)) {
          throw error;
        }
      });
      setMadeUpFor(absences);
      setTries(0);
    }
  }, wanted);
  const tryAgain = () => {
    setTries(tries + 1);
    retry();
  };
  useNetworkReturn(isDue && status === 'failed' && mayPass(failure), tryAgain, tries);
}
