import {useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {ExtrasSelection, FlightContact, FlightPayment} from '@/records/flight';
import {paymentCheckBody} from '@/screens/flights/contact/paymentCheck';
import type {LegKey, Service} from '@/screens/flights/extras/extrasChoice';
import {useFlightAlert} from '@/screens/flights/pieces/useFlightAlert';
import {verifyFlightPaymentAction} from '@/store/flights/flightRequests';
import {
  selectFlightsState,
  setBaggageSelections,
  setMealSelections,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

type Draft = Record<Service, ExtrasSelection>;

type Given = {
  contact: FlightContact;
  order_id: number | undefined;
  onUpdated: (payment: FlightPayment) => void;
};

/** Changes of the extras beside the bill. They count once the back end has priced the booking with them. */
export function useExtrasEdit({contact, order_id, onUpdated}: Given) {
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

  function close() {
    setLeg(null);
    setDraft(null);
  }

  const handleUpdate = () =>
    send({
      request: () => {
        const flights = selectFlightsState(readState());
        const changed = {...flights, baggageSelections: shown.baggage, mealSelections: shown.meal};
        const body = paymentCheckBody(changed, contact);
        return dispatch(
          verifyFlightPaymentAction({...body, ...(order_id !== undefined && {order_id})}),
        ).unwrap();
      },
      onDone({data}) {
        dispatch(setBaggageSelections(shown.baggage));
        dispatch(setMealSelections(shown.meal));
        onUpdated(data);
        close();
        openSnackbar({title: text('flights_update_successfully', 'Update successfully')});
      },
      onFailed: (_, failure) => tell(failure),
    });

  return {
    leg,
    selections: shown,
    isBusy,
    /** What is on screen is not what would be paid. */
    isUnsaved: isBusy || (draft !== null && JSON.stringify(draft) !== JSON.stringify(saved)),
    edit: setLeg,
    change: (service: Service, selection: ExtrasSelection) =>
      setDraft({...shown, [service]: selection}),
    cancel: close,
    handleUpdate,
  };
}

export type ExtrasEdit = ReturnType<typeof useExtrasEdit>;
