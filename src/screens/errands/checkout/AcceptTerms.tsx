import {useState} from 'react';

import {Card} from '@/components/Card';
import {ChoiceRow} from '@/components/ChoiceRow';
import {useNotice} from '@/hooks/useNotice';
import {useText} from '@/hooks/useText';
import {ErrandTerms} from '@/screens/errands/info/ErrandTerms';

/** The errand's terms, and a box for those who confirm that they have read them. Pay does not wait for it. */
export function AcceptTerms({isPickAndDrop}: {isPickAndDrop: boolean}) {
  const text = useText();
  const notice = useNotice();
  const [tnc_accepted, setAccepted] = useState(false);
  const toggle = () => {
    setAccepted(!tnc_accepted);
    if (!tnc_accepted) {
      notice(
        text(
          'tnc_alert',
          'By ticking the checkbox you are confirming that you have read and agreed to our Terms & Conditions and Privacy Policy.',
        ),
        {isDismissible: true},
      );
    }
  };
  return (
    <Card>
      <ChoiceRow
        isMultiple
        title={text('errand_terms_agreed', 'I agree to the terms')}
        isChosen={tnc_accepted}
        onPress={toggle}
      />
      <ErrandTerms isPickAndDrop={isPickAndDrop} />
    </Card>
  );
}
