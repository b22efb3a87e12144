import {useState} from 'react';

import {useNow} from '@/hooks/useNow';

import {StillSearchingModal} from './StillSearchingModal';

const FRESH_MS = 10 * 60_000;

type Props = {
  /** Nothing else is asked of the customer at this moment. */
  isFree: boolean;
  onRefresh: () => void;
};

/** Asks for a new search when the prices have stood for long. Each search has one of its own. */
export function PriceWatch({isFree, onRefresh}: Props) {
  const now = useNow();
  const [freshUntil, setFreshUntil] = useState(() => Date.now() + FRESH_MS);
  return (
    <StillSearchingModal
      visible={isFree && now >= freshUntil}
      onRefresh={onRefresh}
      onCancel={() => setFreshUntil(Date.now() + FRESH_MS)}
    />
  );
}
