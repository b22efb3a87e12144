import {useState} from 'react';

import {ORDER_STATUS} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {showSystemAlert} from '@/device/systemAlert';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {CancelReasons} from '@/screens/orders/shared/CancelReasons';
import {useHomeReturn} from '@/screens/orders/shared/thankYou/useHomeReturn';
import {useCancelReasons} from '@/screens/orders/shared/useCancelReasons';
import {unlessIt} from '@/services/api/errors';
import {useAppDispatch} from '@/store/hooks';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';
import {orderCancelAction, trackOrderAction} from '@/store/orders/trackRequests';

import {NO_PLACE} from './useTracking';

type Props = {
  isOpen: boolean;
  order_id: number | string;
  /** The back end's. */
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
    const isCancelledAnyway = () =>
      dispatch(trackOrderAction({order_id, ...NO_PLACE}))
        .unwrap()
        .then(
          ({data}) => data.order_status === ORDER_STATUS.CANCELLED,
          () => false,
        );
    void send({
      request: () =>
        dispatch(orderCancelAction({selected_canceld_resone_index, order_id}))
          .unwrap()
          .catch(unlessIt(isCancelledAnyway))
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

  return (
    <CancelReasons
      isOpen={isOpen}
      reasons={useCancelReasons(reasons)}
      chosen={chosen}
      onChoose={setChosen}
      confirmLabel={text('track_cancel_confirm', 'Cancel order')}
      onConfirm={onCancelRequest}
      keepLabel={text('track_cancel_keep', 'Keep my order')}
      onClose={onClose}
      isBusy={isBusy}
    />
  );
}
