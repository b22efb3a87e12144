import {useSnackbar} from '@/components/feedback';
import {useSend} from '@/hooks/useSend';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import type {Id} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import {favouriteUpdateAction} from '@/store/events/eventRequests';
import {useAppDispatch} from '@/store/hooks';

/** An event without an id cannot be marked. */
type Hearted = {id: Id; name: string; isFavourite: boolean};

/** Adds an event to the favourites, or takes it away. All lists follow by themselves. */
export function useEventHeart(screen: 'Event Card' | 'Event Details') {
  const text = useText();
  const dispatch = useAppDispatch();
  const gate = useSignInGate();
  const {openSnackbar} = useSnackbar();
  const {send} = useSend();

  return ({id, name, isFavourite}: Hearted) => {
    if (!gate()) {
      return;
    }
    AnalyticService.recordEvent('ticket_event_favourite_updated', null, {
      'Screen Name': screen,
      ticket_event_id: id,
      ticket_event_name: name,
      ticket_event_is_favourite: !isFavourite,
    });
    void send({
      request: () => dispatch(favouriteUpdateAction({event_id: id})).unwrap(),
      onDone: ({data: {success, message}}) =>
        message &&
        openSnackbar({
          message,
          variant: success ? 'success' : 'error',
          position: 'top',
          button: {label: text('OK', 'Ok'), variant: 'grey'},
        }),
      // The heart stays as it was, which says enough.
      onFailed: () => undefined,
    });
  };
}
