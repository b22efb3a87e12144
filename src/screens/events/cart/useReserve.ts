import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {EventTicketItem} from '@/records/event';
import {useRefusalNotice} from '@/screens/events/countdown/useRefusalNotice';
import {reserveTicket} from '@/store/events/reserveTicket';
import {useAppDispatch} from '@/store/hooks';

/** The presses on one row: each holds or frees one ticket at once. */
export function useReserve(item: EventTicketItem, onAdd?: () => void) {
  const text = useText();
  const notice = useNotice();
  const tellRefusal = useRefusalNotice();
  const dispatch = useAppDispatch();
  const {send, isBusy} = useSend();
  const change = (step: 1 | -1) =>
    void send({
      request: () => dispatch(reserveTicket(item, step)),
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
