import {useEffect, useEffectEvent} from 'react';

import {useIsSeen} from '@/hooks/useIsSeen';

import {awaitPicture} from './missingPictures';

type Props = {address: string; onDue: () => void};

/** Stands beside a picture that has failed. The others, thousands in a list, must cost nothing. */
export function AnotherTry({address, onDue}: Props) {
  const isSeen = useIsSeen();
  const tryAgain = useEffectEvent(onDue);
  useEffect(
    () => (isSeen ? awaitPicture(address, () => tryAgain()) : undefined),
    [isSeen, address],
  );
  return null;
}
