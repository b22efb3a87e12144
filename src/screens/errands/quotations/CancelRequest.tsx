import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {ORDER_STATUS} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {returnTo} from '@/hooks/moves';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {ErrandDetail} from '@/records/errand';
import {CancelReasons} from '@/screens/orders/shared/CancelReasons';
import {useCancelReasons} from '@/screens/orders/shared/useCancelReasons';
import AnalyticService from '@/services/analytics/AnalyticService';
import {unlessIt} from '@/services/api/errors';
import {errandFields} from '@/store/errands/errandFields';
import {cancelOrderApi, getOrderDetails} from '@/store/errands/errandRequests';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';

type Props = ErrandDetail & {
  /** Cancelled or refused, the request may no longer be what the page shows. */
  onAnswered: () => void;
};

/** Cancels a request that has not been paid, once the customer has said why. */
export function CancelRequest({order, cancel_reasons, onAnswered}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const notice = useNotice();
  const {send, isBusy} = useSend();
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState<number>();
  const reasons = useCancelReasons(cancel_reasons);
  const close = () => setOpen(false);

  function onCancelRequest() {
    haptic('impactLight');
    const cancelComment = chosen === undefined ? undefined : reasons[chosen];
    if (chosen === undefined || !cancelComment) {
      notice(text('choose_reason', 'Please choose reason'));
      return;
    }
    const cancelReasonId = cancel_reasons[chosen]?.reason_id ?? 0;
    const body = {order_id: order.id, cancelReasonId, cancelComment, location_id: undefined};
    const isCancelledAnyway = () => {
      const asked = {...errandFields(readState()), order_id: order.id, location_id: undefined};
      return dispatch(getOrderDetails(asked))
        .unwrap()
        .then(
          now => now.order.order_status === ORDER_STATUS.CANCELLED,
          () => false,
        );
    };
    void send({
      request: () =>
        dispatch(cancelOrderApi(body))
          .unwrap()
          .catch(unlessIt(isCancelledAnyway))
          .finally(() => {
            close();
            onAnswered();
          }),
      keep: () => void dispatch(getOrdersActionHome(CURRENT_ORDERS)),
      onDone: () =>
        notice(text('ORDER_CANCELLED_LABEL_OF_GCC', 'Your order has been cancelled.'), {
          onOk: () => returnTo('Bottom', 'Home'),
        }),
      onFailed: message => notice(message, {isDismissible: true}),
    });
    AnalyticService.recordEvent('Cancelled Order', null, {
      'Screen Name': 'Quoatation track',
      'Cancel Id': cancelReasonId,
      'Cancel Comment': cancelComment,
      'Service type': order.service_type,
    });
  }

  return (
    <>
      <ButtonV2 variant="danger" size="medium" onPress={() => setOpen(true)}>
        {text('quotation_cancel', 'Cancel request')}
      </ButtonV2>
      <CancelReasons
        isOpen={isOpen}
        reasons={reasons}
        chosen={chosen}
        onChoose={setChosen}
        confirmLabel={text('quotation_cancel', 'Cancel request')}
        onConfirm={onCancelRequest}
        keepLabel={text('quotation_keep', 'Keep my request')}
        onClose={close}
        isBusy={isBusy}
      />
    </>
  );
}
