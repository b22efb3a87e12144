import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Form} from '@/components/form/Form';
import {Input} from '@/components/form/Input';
import {nationalDigits} from '@/components/form/phone/phoneNumber';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {useText} from '@/hooks/useText';

import type {GiftDetails} from './useGift';

type FormProps = {
  details: GiftDetails;
  asksForEmail: boolean;
  onConfirm: (details: GiftDetails) => void;
};

export function GiftDetailsSheet({
  isOpen,
  onClose,
  ...form
}: FormProps & {isOpen: boolean; onClose: () => void}) {
  const title = useText()('checkout_recipient', 'Recipient details');
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title={title}>
      <SheetBody>
        <DetailsForm {...form} />
      </SheetBody>
    </Sheet>
  );
}

function DetailsForm({details, asksForEmail, onConfirm}: FormProps) {
  const text = useText();
  const [draft, setDraft] = useState(details);
  const change = (fields: Partial<GiftDetails>) => setDraft(held => ({...held, ...fields}));
  const confirm = () => onConfirm(draft);
  return (
    <Form needsButton onSubmit={confirm}>
      <Input
        label={text('checkout_gift_from', 'Your name')}
        autoComplete="name"
        value={draft.From}
        onChangeText={From => change({From})}
      />
      <Input
        label={text('checkout_gift_to', 'Recipient’s name')}
        value={draft.To}
        onChangeText={To => change({To})}
      />
      <Input
        label={text('checkout_gift_mobile', 'Recipient’s mobile number')}
        keyboardType="number-pad"
        value={draft.mobile}
        onChangeText={typed => change({mobile: nationalDigits(typed)})}
      />
      {asksForEmail && (
        <Input
          label={text('checkout_gift_email', 'Recipient’s email')}
          keyboardType="email-address"
          autoCapitalize="none"
          value={draft.email}
          onChangeText={email => change({email})}
        />
      )}
      <ButtonV2 size="medium" onPress={confirm}>
        {text('SaveButton', 'Save')}
      </ButtonV2>
    </Form>
  );
}
