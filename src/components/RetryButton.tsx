import {type ComponentProps, useEffect, useEffectEvent, useState} from 'react';

import {signInAgain} from '@/hooks/signInAgain';
import {useNetworkReturn} from '@/hooks/useNetworkReturn';
import {useText} from '@/hooks/useText';
import {mayPass, sessionEndedText} from '@/services/api/errors';
import {useAppSelector} from '@/store/hooks';

import {ButtonV2} from './buttons/ButtonV2';

type Props = Pick<ComponentProps<typeof ButtonV2>, 'variant' | 'size' | 'style'> & {
  /** What `useLoad` says of the failure; empty where nobody knows. */
  failure: string;
  /** Repeats a reading. After what may have been a failure of the network it is called unasked when that returns. */
  onRetry: () => void;
};

/** The way on after a failed reading: another try, or the sign-in if the session has ended. */
export function RetryButton({failure, onRetry, ...look}: Props) {
  const text = useText();
  const isLogin = useAppSelector(({auth}) => auth.isLogin);
  const hasEnded = failure === sessionEndedText();
  const [wasLogin] = useState(isLogin);
  const retry = useEffectEvent(onRetry);
  useEffect(() => {
    // The home tabs stay open over a sign-out, and then show what a guest may see.
    if (hasEnded && wasLogin && !isLogin) {
      retry();
    }
  }, [hasEnded, wasLogin, isLogin]);
  useNetworkReturn(mayPass(failure), onRetry);
  return (
    <ButtonV2 {...look} onPress={hasEnded ? signInAgain : onRetry}>
      {hasEnded ? text('LOGIN', 'Sign in') : text('retry', 'Try again')}
    </ButtonV2>
  );
}
