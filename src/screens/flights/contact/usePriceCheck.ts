import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useState} from 'react';

import {useSend} from '@/hooks/useSend';
import type {HospitalityParams} from '@/navigation/verticalParams';
import type {FlightContact} from '@/records/flight';
import {useFlightAlert} from '@/screens/flights/pieces/useFlightAlert';
import {verifyFlightPaymentAction} from '@/store/flights/flightRequests';
import {selectFlightsState, setSearchAgainAfterUnavailable} from '@/store/flights/flightsSlice';
import {useAppDispatch, useReadState} from '@/store/hooks';

import {paymentCheckBody} from './paymentCheck';

/** Has the whole booking priced, and leads to its payment. A refusal leaves the page as it is. */
export function usePriceCheck() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const tell = useFlightAlert();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  const {send, isBusy} = useSend();
  const [isPriced, setPriced] = useState(false);

  /** `beforeLeaving` may show something first; false stays on the page. */
  const navigateToPayment = (
    contactDetails: FlightContact,
    beforeLeaving?: () => Promise<boolean>,
  ) => {
    const flights = selectFlightsState(readState());
    const {selectedFlight, selectedCabin} = flights;
    return send({
      request: () =>
        dispatch(verifyFlightPaymentAction(paymentCheckBody(flights, contactDetails))).unwrap(),
      async onDone({data: paymentData}) {
        setPriced(true);
        if ((await beforeLeaving?.()) !== false) {
          navigation.navigate('ReviewAndPay', {
            contactDetails,
            selectedFlight,
            selectedCabin,
            paymentData,
          });
        }
        setPriced(false);
      },
      onFailed(_, failure) {
        // The fare may have ended while everybody's passport was typed in: the next one keeps them.
        dispatch(setSearchAgainAfterUnavailable(true));
        tell(failure);
      },
    });
  };
  return {navigateToPayment, isBusy, isPriced};
}
