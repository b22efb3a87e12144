import {showSystemAlert} from '@/device/systemAlert';
import {useText} from '@/hooks/useText';

/** Gives the function that refuses a trip which ends where it begins. */
export function useSameAirportAlert() {
  const text = useText();
  return () =>
    showSystemAlert({
      title: '',
      message: text(
        'flights_same_origin_destination',
        'Origin and destination cannot be the same. Please select different locations.',
      ),
      buttons: [{text: text('OK', 'OK')}],
    });
}
