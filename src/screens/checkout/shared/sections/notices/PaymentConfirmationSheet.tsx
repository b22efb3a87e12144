import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useUnreadGuard} from '@/components/secondPress';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Confirmation} from '@/records/routes/placeOrder';

type Props = {
  confirmation?: Confirmation;
  /** Called only when the customer confirms. The sheet stays, busy, until the confirmation is gone. */
  onConfirmPressed: () => unknown;
  onCancel?: () => void;
};

/** The back end's question before a payment that would lose its discount. */
export function PaymentConfirmationSheet({confirmation, onConfirmPressed, onCancel}: Props) {
  const text = useText();
  // An answer belongs to one question: the next check opens the sheet afresh.
  const [answer, setAnswer] = useState<{to?: Confirmation; isYes: boolean}>();
  const given = answer?.to === confirmation ? answer : undefined;

  // It comes up where Pay was pressed.
  useUnreadGuard(confirmation);

  const cancel = () => {
    setAnswer({to: confirmation, isYes: false});
    onCancel?.();
  };
  const confirm = () => {
    haptic('impactLight');
    setAnswer({to: confirmation, isYes: true});
    onConfirmPressed();
  };

  return (
    <Sheet
      isOpen={confirmation !== undefined && given?.isYes !== false}
      onClose={cancel}
      title={confirmation?.title}
      subtitle={confirmation?.description}>
      <SheetBody>
        <ButtonV2 size="medium" isLoading={given?.isYes} onPress={confirm}>
          {confirmation?.confirmText || text('OK', 'OK')}
        </ButtonV2>
        <ButtonV2 size="medium" variant="primary_text" onPress={cancel}>
          {confirmation?.cancelText || text('CANCEL', 'Cancel')}
        </ButtonV2>
      </SheetBody>
    </Sheet>
  );
}
