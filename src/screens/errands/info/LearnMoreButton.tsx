import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useText} from '@/hooks/useText';

import {LearnMoreGRS} from './LearnMoreGRS';
import {useErrandInfo} from './useErrandInfo';

/** Opens a few pages about what an errand can do, where the operator has them. */
export function LearnMoreButton({isPickAndDrop}: {isPickAndDrop: boolean}) {
  const text = useText();
  const {pages} = useErrandInfo(isPickAndDrop);
  const [showLearnMore, setShowLearnMore] = useState(false);
  return (
    pages.length > 0 && (
      <>
        <ButtonV2 variant="secondary" size="xs" onPress={() => setShowLearnMore(true)}>
          {text('errand_learn_more', 'Tips')}
        </ButtonV2>
        <LearnMoreGRS show={showLearnMore} data={pages} hide={() => setShowLearnMore(false)} />
      </>
    )
  );
}
