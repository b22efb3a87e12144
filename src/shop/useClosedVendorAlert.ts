import {showSystemAlert} from '@/device/systemAlert';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';

import {vendorStateOf} from './vendorState';

/** Gives the function that calls `open` at once, or after a warning if the vendor is busy or closed. */
export function useClosedVendorAlert() {
  const text = useText();
  return (vendor: Pick<Vendor, 'name_english' | 'open' | 'busy_by_min'>, open: () => void) => {
    // A record that does not tell is asked about.
    const state = vendorStateOf({...vendor, is_busy: vendor.busy_by_min === undefined});
    if (state === 'open') {
      open();
      return;
    }
    const reason =
      state === 'busy'
        ? text('busy_alert_message', ' is busy at the moment.')
        : text('closed_alert_message', ' is closed at the moment.');
    showSystemAlert({
      title: text('busy_and_closed_alert_title', 'Just so you know'),
      message: `${vendor.name_english ?? ''}${reason}`,
      buttons: [
        {text: text('CANCEL', 'Cancel'), style: 'cancel'},
        {text: text('busy_and_closed_CONTINUE_alert_button_title', 'Continue'), onPress: open},
      ],
      cancellable: true,
    });
  };
}
