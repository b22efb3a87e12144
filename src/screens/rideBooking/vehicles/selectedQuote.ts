import type {RideQuote, RideVehicle} from '@/records/ride';
import {isSameId} from '@/records/shape';

/**
 * The vehicle that is marked, named on the button and booked. It is found anew in each list of prices,
 * so that a price never outlives its ride: the one that was tapped, else its class, else the class that
 * the customer came with, else the first that can be had.
 */
export function selectedQuote(
  quotes: readonly RideQuote[],
  tapped: Pick<RideQuote, 'id' | 'vehicleType'> | null,
  wanted?: Pick<RideVehicle, 'vehicleType'>,
): RideQuote | null {
  const offered = quotes.filter(({enabled}) => enabled);
  const inClass = (vehicleType = '') =>
    vehicleType === '' ? undefined : offered.find(quote => quote.vehicleType === vehicleType);
  return (
    offered.find(quote => quote === tapped || isSameId(quote.id, tapped?.id)) ??
    inClass(tapped?.vehicleType) ??
    inClass(wanted?.vehicleType) ??
    offered[0] ??
    null
  );
}
