import type {RideQuote} from '@/records/ride';

/**
 * The vehicle that is marked, named on the button and booked. It is found anew in each list of prices,
 * so that a price never outlives its ride: the class that was tapped, else the one that the customer
 * came with, else the first that can be had.
 */
export function selectedQuote(
  quotes: readonly RideQuote[],
  ...wanted: (string | null | undefined)[]
): RideQuote | null {
  const offered = quotes.filter(({enabled}) => enabled);
  for (const type of wanted) {
    const quote = type ? offered.find(({vehicleType}) => vehicleType === type) : undefined;
    if (quote) {
      return quote;
    }
  }
  return offered[0] ?? null;
}
