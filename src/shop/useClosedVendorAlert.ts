import {showSystemAlert} from '@/device/systemAlert';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';

/** A record that does not tell counts as busy. */
export const isVendorBusy = ({busy_by_min}: Pick<Vendor, 'busy_by_min'>) => busy_by_min !== '0';

/** Gives the function that calls `open` at once, or after a warning if the vendor is busy or closed. */
export function useClosedVendorAlert() {
  const text = useText();
  return (vendor: Pick<Vendor, 'name_english' | 'open' | 'busy_by_min'>, open: () => void) => {
    if (!isVendorBusy(vendor) && vendor.open) {
      open();
      return;
    }
    const reason = isVendorBusy(vendor)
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
