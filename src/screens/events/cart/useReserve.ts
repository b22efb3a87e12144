import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import {useInDoubt} from '@/payment/useInDoubt';
import type {EventTicketItem} from '@/records/event';
import {useRefusalNotice} from '@/screens/events/countdown/useRefusalNotice';
import {paidSubjects, selectEventBookingState} from '@/store/events/eventBookingDetailsSlice';
import {reserveTicket} from '@/store/events/reserveTicket';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

/** The presses on one row: each holds or frees one ticket at once. */
export function useReserve(item: EventTicketItem, onAdd?: () => void) {
  const text = useText();
  const notice = useNotice();
  const tellRefusal = useRefusalNotice();
  const dispatch = useAppDispatch();
  const isInDoubt = useInDoubt(paidSubjects(useAppSelector(selectEventBookingState).slot_id));
  const {send, isBusy} = useSend();
  const change = (step: 1 | -1) =>
    void send({
      request: () => dispatch(reserveTicket(item, step, isInDoubt)),
      onFailed: tellRefusal,
    });
  return {
    isBusy,
    remove: () => item.quantity > 0 && change(-1),
    add: () => {
      if (item.quantity < item.max_limit) {
        onAdd?.();
        change(1);
      } else {
        notice(text('maximum_limit_reached', 'Maximum limit reached'));
      }
    },
  };
}
