import {useState} from 'react';
import {View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {ChoiceRow} from '@/components/ChoiceRow';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {haptic} from '@/device/haptics';
import {showSystemAlert} from '@/device/systemAlert';
import {useIsLate} from '@/hooks/useIsLate';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {useAppDispatch} from '@/store/hooks';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';
import {orderCancelAction} from '@/store/orders/trackRequests';

import {useHomeReturn} from './useHomeReturn';

type Props = {
  isOpen: boolean;
  order_id: number | string;
  /** The back end's; where it names none, the sheet offers its own. */
  reasons: {reason: string}[];
  onClose: () => void;
  /** Cancelled or refused, the order is no longer what the page shows. */
  onAnswered: () => void;
};

/** Asks why an order is to be cancelled, asks once more, and cancels it. */
export function CancelSheet({isOpen, order_id, reasons, onClose, onAnswered}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const {goHome} = useHomeReturn();
  const {send, isBusy} = useSend();
  const [chosen, setChosen] = useState<number>();

  function tell(message: string, onPress?: () => void) {
    const buttons = [{text: text('OK'), onPress}];
    showSystemAlert({title: text('title_for_200'), message, buttons, cancellable: !onPress});
  }
  function cancellTheOrder(selected_canceld_resone_index: number) {
    haptic('impactLight');
    void send({
      request: () =>
        dispatch(orderCancelAction({selected_canceld_resone_index, order_id}))
          .unwrap()
          .finally(() => {
            onClose();
            onAnswered();
          }),
      keep: () => void dispatch(getOrdersActionHome(CURRENT_ORDERS)),
      onDone: () => tell(text('ORDER_CANCELLED_LABEL_OF_GCC'), goHome),
      onFailed: message => tell(message),
    });
  }
  function onCancelRequest() {
    haptic('impactLight');
    if (chosen === undefined) {
      tell(text('choose_reason', 'Please choose reason'));
      return;
    }
    showSystemAlert({
      title: text('title_for_order_cancel_alert'),
      message: text('Are_you_sure_to_cancell_the_order'),
      cancellable: true,
      buttons: [
        {text: text('no', 'No'), style: 'cancel'},
        {text: text('yes', 'Yes'), style: 'destructive', onPress: () => cancellTheOrder(chosen)},
      ],
    });
  }

  const cancelOptions = reasons.some(({reason}) => reason)
    ? reasons.map(({reason}) => reason)
    : [
        text('track_reason_mistake', 'I ordered by mistake'),
        text('track_reason_slow', 'It takes too long'),
        text('track_reason_other', 'Another reason'),
      ];
  const isLate = useIsLate(isBusy);
  const title = text('track_cancel_title', 'Why do you want to cancel?');
  return (
    <Sheet isOpen={isOpen} onClose={onClose} isDismissible={!isBusy || isLate} title={title}>
      <SheetBody>
        <View accessibilityRole="radiogroup">
          {cancelOptions.map((reason, index) =>
            reason ? (
              <ChoiceRow
                key={index}
                title={reason}
                isChosen={index === chosen}
                onPress={() => setChosen(index)}
              />
            ) : null,
          )}
        </View>
        <ButtonV2
          size="medium"
          variant="danger"
          isLoading={isBusy}
          onPress={onCancelRequest}
          isOutlined>
          {text('track_cancel_confirm', 'Cancel order')}
        </ButtonV2>
        <ButtonV2 size="medium" disabled={isBusy} onPress={onClose}>
          {text('track_cancel_keep', 'Keep my order')}
        </ButtonV2>
      </SheetBody>
    </Sheet>
  );
}
