import {useEffect, useState} from 'react';

import {hideLaunchScreen} from '@/device/launchScreen';
import {replyText} from '@/services/api/replyText';
import {getStore} from '@/services/storeAccess';
import {setSplashUnmount} from '@/store/modal/modalSlice';
import {createAnswers} from '@/utils/latest';

import {leaveStart} from './leaveStart';
import {runSplash} from './splashFlow';

/** Runs the road to the first screen, again when the customer asks for it. */
export function useSplash() {
  const [status, setStatus] = useState<'running' | 'failed' | 'retrying'>('running');
  const [attempt, setAttempt] = useState(1);

  useEffect(() => {
    const answers = createAnswers();
    const isWanted = answers.begin();
    runSplash(getStore())
      .then(route => {
        if (isWanted()) {
          leaveStart(route);
        }
      })
      .catch((error: unknown) => {
        console.warn('The start has failed:', replyText(error, ''));
        if (isWanted()) {
          setStatus('failed');
        }
      });
    return answers.cancel;
  }, [attempt]);

  useEffect(() => {
    hideLaunchScreen();
    return () => void getStore().dispatch(setSplashUnmount(true));
  }, []);

  const retry = () => {
    setStatus('retrying');
    setAttempt(attempt + 1);
  };
  return {status, retry};
}
