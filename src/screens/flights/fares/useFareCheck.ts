import {useNavigation} from '@react-navigation/native';

import {useGo} from '@/hooks/useGo';
import {useSend} from '@/hooks/useSend';
import type {Fare, FlightOffer} from '@/records/flight';
import {isSameId} from '@/records/shape';
import {useFlightAlert} from '@/screens/flights/pieces/useFlightAlert';
import {verifyFlightAction} from '@/store/flights/flightRequests';
import {
  clearExtraServicesSelections,
  clearPassengersInformation,
  completeSelection,
  selectFlightsState,
  setContactDetails,
  setContactFormData,
  setContactPhoneData,
  setSearchAgainAfterUnavailable,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';

type Options = {fromMovaroAI: boolean; onClose?: () => void};

/** Has a fare confirmed, and goes on to the passengers with it. */
export function useFareCheck(flight: FlightOffer, {fromMovaroAI, onClose}: Options) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const navigation = useNavigation();
  const go = useGo(navigation);
  const tell = useFlightAlert();
  const {send, isBusy} = useSend();

  function clearFormerBooking() {
    dispatch(clearPassengersInformation());
    dispatch(setContactDetails(null));
    dispatch(setContactFormData(null));
    dispatch(setContactPhoneData(null));
  }

  const handleSelectFare = (cabin: Fare) =>
    send({
      request: () => {
        // Another flight sells other bags and meals.
        dispatch(clearExtraServicesSelections());
        // What was entered serves again for the same flight, and after a fare that could not be booked for any.
        const {isSearchAgainAfterUnavailable, selectedFlight} = selectFlightsState(readState());
        if (!isSearchAgainAfterUnavailable && !isSameId(selectedFlight?.id, flight.id)) {
          clearFormerBooking();
        }
        return dispatch(
          verifyFlightAction({
            token: cabin.token ?? cabin.id ?? '',
            correlation_id: flight.correlation_id ?? flight.id,
          }),
        ).unwrap();
      },
      onDone: reply => {
        if (!reply.success || !reply.data) {
          tell(reply);
          return;
        }
        dispatch(completeSelection({flight, cabin}));
        // Not before: the next fare may be asked for because this one has gone too.
        dispatch(setSearchAgainAfterUnavailable(false));
        onClose?.();
        go('HospitalityNavigator', 'PassengerInformation', {
          flight: reply.data.flight ?? flight,
          cabin,
          ...(fromMovaroAI && {fromMovaroAI}),
        });
      },
      onFailed: (_message, error) => tell(error),
    });

  return {handleSelectFare, isChecking: isBusy};
}
