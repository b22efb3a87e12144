import {showSystemAlert} from '@/device/systemAlert';
import {useText} from '@/hooks/useText';
import {extractBeErrorMessage, flightErrorText} from '@/store/flights/flightAnswer';

type Options = {
  /** Offers a second button that leads back to the search. */
  onReturnToSearch?: () => void;
};

/** Gives the function that tells why a flight request has failed: `tell(error)`. */
export function useFlightAlert() {
  const text = useText();
  return (failure: unknown, {onReturnToSearch}: Options = {}) =>
    showSystemAlert({
      title: text('title_for_200', 'Movaro'),
      message:
        (typeof failure === 'string' ? failure : extractBeErrorMessage(failure)) ||
        text('flights_generic_error', flightErrorText()),
      buttons: [
        {text: text('ok', 'OK'), style: 'cancel'},
        ...(onReturnToSearch
          ? [
              {
                text: text('flights_return_to_search', 'Return to search'),
                onPress: onReturnToSearch,
              },
            ]
          : []),
      ],
    });
}
