import {useText} from '@/hooks/useText';
import type {VendorDetails} from '@/records/vendor';

type Told = Partial<Pick<VendorDetails, 'open' | 'is_open' | 'busy_by_min' | 'is_busy'>>;

/** How a vendor takes orders, whichever record tells it. Who is closed is never called busy. */
export function vendorStateOf({open, is_open, busy_by_min, is_busy}: Told) {
  if (open === 0 || is_open === false) {
    return 'closed';
  }
  // Also "15 min", which is no number.
  const isBusy = is_busy || !(Number(busy_by_min || 0) <= 0);
  return isBusy ? 'busy' : 'open';
}

/** "Closed" or "Busy"; nothing for a vendor who takes orders as usual. */
export function useVendorStateText(vendor: Told) {
  const text = useText();
  const words = {closed: text('Closed', 'Closed'), busy: text('Busy', 'Busy'), open: undefined};
  return words[vendorStateOf(vendor)];
}
