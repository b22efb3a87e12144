import {View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {ChoiceRow} from '@/components/ChoiceRow';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {useIsLate} from '@/hooks/useIsLate';
import {useText} from '@/hooks/useText';

type Props = {
  isOpen: boolean;
  /** An empty one keeps its place in the list, and does not show. */
  reasons: string[];
  /** The index of the chosen reason. */
  chosen?: number;
  onChoose: (index: number) => void;
  confirmLabel: string;
  onConfirm: () => void;
  keepLabel: string;
  onClose: () => void;
  isBusy: boolean;
};

/** Asks why an order or an errand is to be cancelled. */
export function CancelReasons({isOpen, reasons, chosen, isBusy, onClose, ...props}: Props) {
  const text = useText();
  const isLate = useIsLate(isBusy);
  const title = text('track_cancel_title', 'Why do you want to cancel?');
  return (
    <Sheet isOpen={isOpen} onClose={onClose} isDismissible={!isBusy || isLate} title={title}>
      <SheetBody>
        <View accessibilityRole="radiogroup">
          {reasons.map((reason, index) =>
            reason ? (
              <ChoiceRow
                key={index}
                title={reason}
                isChosen={index === chosen}
                onPress={() => props.onChoose(index)}
              />
            ) : null,
          )}
        </View>
        <ButtonV2
          size="medium"
          variant="danger"
          isLoading={isBusy}
          onPress={props.onConfirm}
          isOutlined>
          {props.confirmLabel}
        </ButtonV2>
        <ButtonV2 size="medium" disabled={isBusy} onPress={onClose}>
          {props.keepLabel}
        </ButtonV2>
      </SheetBody>
    </Sheet>
  );
}
