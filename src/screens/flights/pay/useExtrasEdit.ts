import {useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {ExtrasSelection, FlightContact, FlightPayment} from '@/records/flight';
import type {Id} from '@/records/shape';
import {paymentCheckBody} from '@/screens/flights/contact/paymentCheck';
import type {LegKey, Service} from '@/screens/flights/extras/extrasChoice';
import {useFlightAlert} from '@/screens/flights/pieces/useFlightAlert';
import {verifyFlightPaymentAction} from '@/store/flights/flightRequests';
import {
  selectFlightsState,
  setBaggageSelections,
  setMealSelections,
  setSearchAgainAfterUnavailable,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

import {refusalOfFlight} from './bookingReply';

type Draft = Record<Service, ExtrasSelection>;

type Given = {
  contact: FlightContact;
  order_id: Id | undefined;
  /** False, after telling why, when the page's booking is no longer the one that is being made. */
  isCurrent: () => boolean;
  onUpdated: (payment: FlightPayment) => void;
};

/** Changes of the extras beside the bill. They count once the back end has priced the booking with them. */
export function useExtrasEdit({contact, order_id, isCurrent, onUpdated}: Given) {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const tell = useFlightAlert();
  const {openSnackbar} = useSnackbar();
  const {send, isBusy} = useSend();
  const {baggageSelections: baggage, mealSelections: meal} = useAppSelector(selectFlightsState);
  const saved = {baggage, meal};
  const [leg, setLeg] = useState<LegKey | null>(null);
  const [draft, setDraft] = useState<Draft | null>(null);
  const shown = draft ?? saved;
  // An update without an answer may have changed what the back end charges, but not the bill.
  const [isPriceUnsure, setPriceUnsure] = useState(false);

  function close() {
    setLeg(null);
    setDraft(null);
  }

  const update = (wanted: Draft) =>
    send({
      request: () => {
        setPriceUnsure(true);
        const flights = selectFlightsState(readState());
        const changed = {
          ...flights,
          baggageSelections: wanted.baggage,
          mealSelections: wanted.meal,
        };
        const body = paymentCheckBody(changed, contact);
        return dispatch(
          verifyFlightPaymentAction({...body, ...(order_id !== undefined && {order_id})}),
        ).unwrap();
      },
      onDone({data}) {
        dispatch(setBaggageSelections(wanted.baggage));
        dispatch(setMealSelections(wanted.meal));
        setPriceUnsure(false);
        onUpdated(data);
        close();
        openSnackbar({title: text('flights_update_successfully', 'Update successfully')});
      },
      onFailed(_, failure) {
        if (refusalOfFlight(failure)) {
          setPriceUnsure(isPriceUnsure);
        }
        // The fare may have ended: the next one keeps who flies.
        dispatch(setSearchAgainAfterUnavailable(true));
        tell(failure);
      },
    });

  function cancel() {
    if (isPriceUnsure) {
      setDraft(saved);
      void update(saved);
    } else {
      close();
    }
  }

  return {
    leg,
    selections: shown,
    isBusy,
    /** What is on screen is not what would be paid. */
    isUnsaved:
      isBusy ||
      isPriceUnsure ||
      (draft !== null && JSON.stringify(draft) !== JSON.stringify(saved)),
    edit: setLeg,
    change: (service: Service, selection: ExtrasSelection) =>
      setDraft({...shown, [service]: selection}),
    cancel,
    handleUpdate: () => isCurrent() && update(shown),
  };
}

export type ExtrasEdit = ReturnType<typeof useExtrasEdit>;
