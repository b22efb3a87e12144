import {useEffect, useState} from 'react';

import {hideLaunchScreen} from '@/device/launchScreen';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch} from '@/store/hooks';
import {setSplashUnmount} from '@/store/modal/modalSlice';
import {createAnswers} from '@/utils/latest';

import {leaveStart} from './leaveStart';
import {refusalWords} from './shared/startUpRequest';
import {runSplash} from './splashFlow';

/** Runs the start, and again when the customer asks for another try. */
export function useSplash() {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<'running' | 'failed' | 'retrying'>('running');
  const [reason, setReason] = useState('');

  useEffect(() => {
    if (status === 'failed') {
      return undefined;
    }
    const answers = createAnswers();
    const isWanted = answers.begin();
    dispatch(runSplash()).then(
      route => isWanted() && leaveStart(route),
      (error: unknown) => {
        console.warn('Error fetching splash screen splashData:', replyText(error, ''));
        if (isWanted()) {
          setReason(refusalWords(error));
          setStatus('failed');
        }
      },
    );
    return answers.cancel;
  }, [dispatch, status]);

  useEffect(() => {
    hideLaunchScreen();
    return () => void dispatch(setSplashUnmount(true));
  }, [dispatch]);

  return {status, reason, retry: () => setStatus('retrying')};
}
